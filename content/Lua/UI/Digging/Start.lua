return { Main = require 'UI.Digging.Way'.Bind }
