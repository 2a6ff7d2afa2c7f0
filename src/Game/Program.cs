using Runner;

return new CommandLine(typeof(Program).Assembly, typeof(Command).Assembly).Run(args);
