/*
 * Keeps the folder layout in static fields that SetPath derives from one root, and joins
 * subfolders onto them. The helpers go through PathCombine, so even asking for a path writes to
 * the disk and can fail there. Call SetPath first, since the helpers build on its fields.
 */
using System.IO;

namespace CommonUtility;

/// <summary>The folders of a data tree. Every folder that is named is also created.</summary>
public static class PathExt
{
    public static string basePath = "";
    public static string dataPath = "";
    public static string clientDataPath = "";
    public static string sharedDataPath = "";
    public static string toolPath = "";
    public static string serverPath = "";

    public static void SetPath(string inputPath)
    {
        basePath = inputPath;
        dataPath = PathCombine(inputPath, "Data");
        // Lies below the data folder, so dataPath must be set before it.
        sharedDataPath = PathCombine(dataPath, "Shared");
        clientDataPath = PathCombine(inputPath, "Client");
        toolPath = PathCombine(inputPath, "Tool");
        serverPath = PathCombine(inputPath, "Server");
    }

    public static string PathCombine(string inputPath, string folder)
    {
        // Join keeps inputPath even if folder starts with a separator, where Combine would drop
        // it.
        var path = Path.Join(inputPath, folder);
        // Does nothing if the folder exists. Pass folders only: a file name would become a
        // directory.
        Directory.CreateDirectory(path);
        return path;
    }

    public static string FullPathFromRoot(string subDir) => PathCombine(basePath, subDir);
    public static string FullPathFromClientData(string subDir) => PathCombine(clientDataPath, subDir);
    public static string FullPathFromSharedData(string subDir) => PathCombine(sharedDataPath, subDir);

    /// <summary>Below "Data", not below "Server".</summary>
    public static string FullPathFromServerData(string subDir) => PathCombine(dataPath, subDir);
    public static string FullPathFromTool(string subDir) => PathCombine(toolPath, subDir);
    public static string FullPathFromServer(string subDir) => PathCombine(serverPath, subDir);
}
