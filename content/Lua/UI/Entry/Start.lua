local Login = require 'UI.Entry.Login'

return { Main = Login.Bind, BeginLogin = Login.BeginScene, EndLogin = Login.EndScene }
