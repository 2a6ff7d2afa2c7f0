return { Main = require 'UI.Self.Person'.Bind }
