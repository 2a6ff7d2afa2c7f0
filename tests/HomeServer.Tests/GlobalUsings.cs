global using System;
global using System.Collections.Generic;
global using System.IO;
global using System.Linq;
global using CommonUtility;
global using EnumerateUtility;
global using Message.Client.Protocol.CGate;
global using Message.Gate.Protocol.GateC;
