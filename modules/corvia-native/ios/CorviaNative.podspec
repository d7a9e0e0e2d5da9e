Pod::Spec.new do |s|
  s.name           = 'CorviaNative'
  s.version        = '1.0.0'
  s.summary        = 'What the app does on iPhones in their own code'
  s.author         = 'Corvia'
  s.homepage       = 'https://corvia.example'
  # As the app's own project: CocoaPods leaves out what asks for a newer one, with only a warning.
  s.platforms      = { :ios => '16.4' }
  s.swift_version  = '5.4'
  s.source         = { git: '' }
  s.static_framework = true

  s.dependency 'ExpoModulesCore'
  s.dependency 'React-Core'

  s.pod_target_xcconfig = {
    'DEFINES_MODULE' => 'YES',
    'SWIFT_COMPILATION_MODE' => 'wholemodule'
  }

  s.source_files = '**/*.swift'
end
