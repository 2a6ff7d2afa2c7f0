return require 'UI.PanelClass' ()
