/*
 * Checks that PathExt creates its standard folders under the root given to SetPath, and that
 * asking for a path below Data creates that folder too.
 */
using System.IO;
using CommonUtility;

public class PathExtTests
{
    [Fact]
    public void Creates_every_folder_it_names()
    {
        var root = Directory.CreateTempSubdirectory().FullName;
        try
        {
            PathExt.SetPath(root);
            foreach (var folder in new[] { "Data", "Data/Shared", "Client", "Tool", "Server" })
                Assert.True(Directory.Exists(Path.Combine(root, folder)), folder);
            Assert.Equal(Path.Combine(root, "Data", "x"), PathExt.FullPathFromServerData("x"));
            Assert.True(Directory.Exists(Path.Combine(root, "Data", "x")));
            // The leading slash must not count as a root: Path.Combine would drop everything
            // before it.
            Assert.StartsWith(root, PathExt.FullPathFromTool("/x"));
        }
        finally
        {
            Directory.Delete(root, true);
        }
    }
}
