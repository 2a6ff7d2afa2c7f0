using System.Linq;
using Platform.Core;
using Platform.Devices;
using Platform.Files;

namespace Platform.Templates;

/// <summary>Templates (one root object) and scenes (many) from their files. What is wrong costs its field and one line in the log.</summary>
static class TemplateFile
{
    public static SceneObject ReadObject(AssetFile file)
    {
        var reader = Read(file);
        if (reader.Roots.Count != 1) reader.Errors.Add($"{file.Path}: holds {reader.Roots.Count} root objects instead of one");
        Report(reader);
        return reader.Roots.FirstOrDefault() ?? new SceneObject(file.Name, typeof(Transform));
    }

    public static SceneAsset ReadScene(AssetFile file)
    {
        var reader = Read(file);
        Report(reader);
        return new(reader.Roots);
    }

    static TemplateReader Read(AssetFile file)
    {
        TemplateReader reader = new(file.Path, (path, type) => AssetSearch.Find(file.Source, path, type));
        reader.Read(new TextAsset(file.Bytes).Text);
        return reader;
    }

    static void Report(TemplateReader reader)
    {
        if (reader.Errors.Count > 0) EngineLog.Error(string.Join("; ", reader.Errors));
    }
}
