using System;

Console.WriteLine("Nothing to play yet.");
