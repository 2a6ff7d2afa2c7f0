using System;
using System.IO;
using System.Reflection;
using Xunit.v3;

namespace Helpers;

/// <summary>Keeps a file for each test, named ".done" once it has ended: so ./test can say which one it had to end.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
public sealed class RunningTestAttribute : BeforeAfterTestAttribute
{
    static readonly string? folder = Environment.GetEnvironmentVariable("RUNNING_TESTS");

    public override void Before(MethodInfo method, IXunitTest test)
    {
        if (folder != null) File.WriteAllText(FileOf(test), test.TestDisplayName + "\n");
    }

    public override void After(MethodInfo method, IXunitTest test)
    {
        if (folder != null) File.Move(FileOf(test), FileOf(test) + ".done", true);
    }

    static string FileOf(IXunitTest test) => Path.Combine(folder!, $"{Assembly.GetEntryAssembly()!.GetName().Name}-{test.UniqueID}");
}
