global using System;
global using System.Collections.Generic;
global using System.IO;
global using CommonUtility;
global using DataProperty;
