using System;
using System.Diagnostics;
using System.IO;
using System.Linq;
using Platform.Devices;
using Runner;

var result = new CommandLine(typeof(Program).Assembly, typeof(Command).Assembly).Run(args);
if (App.ExitCode != App.Restart) return result;

// In a process of its own: what is new may be the program. The common host is told first what it is to run.
var program = Environment.ProcessPath!;
var isCommonHost = Path.GetFileNameWithoutExtension(program) == "dotnet";
using var next = Process.Start(program, Environment.GetCommandLineArgs().Skip(isCommonHost ? 0 : 1));
next.WaitForExit();
return next.ExitCode;
