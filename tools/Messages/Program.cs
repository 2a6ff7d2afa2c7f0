using System.IO;
using Message.IdGenerator;

// Writes the numbers of all messages for the scripts: dotnet run --project tools/Messages -- content
File.WriteAllText(Path.Combine(args[0], MessageNames.File), MessageNames.Script());
