return { EndWorld = require 'UI.Digging.Way'.Stop }
