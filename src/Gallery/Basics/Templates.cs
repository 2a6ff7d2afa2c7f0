/*
 * Builds two lanterns from a text template to show that copies keep their own state. Build
 * displays the text, writes it into a bundle, loads it back as an object and copies that twice.
 * The steps click the copies and check their numbers as well as the untouched template.
 */
using System.IO;
using System.Text;
using Gallery.Interface;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Interface;
using Platform.Text;

namespace Gallery.Basics;

/// <summary>A text on the left, what it makes on the right. It travels through a bundle on its way.</summary>
public sealed class Templates : InterfaceScene
{
    /// <summary>
    /// References starting with @ fill the fields of the Lantern script from its children, and the
    /// button calls its Next method. Glow and Number take no hits, so that a click on them reaches
    /// the button on the root.
    /// </summary>
    const string Source = """
        object Lantern
          RectTransform
            SizeDelta: 200, 260
          Image
            Color: #C9BC9C
          Lantern
            Light: @Glow
            Count: @Glow/Number
            Colors: #DB3A22, #1FA287, #EDAA22
          Button
            OnClick: @:Lantern.Next
          object Glow
            RectTransform
              SizeDelta: 120, 120
              AnchoredPosition: 0, 30
            Image
              Color: #6D6350
              TakesHits: false
            object Number
              RectTransform
                SizeDelta: 120, 120
              Label
                Text: 点
                FontSize: 48
                Align: MiddleCenter
                TakesHits: false
        """;

    public override string Title => "模板与资源包 · objects from text";

    protected override void Build()
    {
        base.Build();
        SceneObject left = Picture(Root, "Left", 30, 30, 560, 660, Skin.Sheet()).Object, right = Picture(Root, "Right", 620, 30, 630, 660, Skin.Sheet()).Object;
        // Tags are switched off so that the source appears letter for letter.
        Text(left, Source, 30, 20, 500, 620, 16, TextAlign.UpperLeft).ReadsTags = false;

        Directory.CreateDirectory(App.CacheFolder);
        var file = Path.Combine(App.CacheFolder, "gallery.ab");
        BundleWriter.Write(file, [("UI/Lantern.template", Encoding.UTF8.GetBytes(Source))], new byte[16]);
        var bundle = Bundle.Open(file, 16)!;
        var template = bundle.Load<SceneObject>("Lantern")!;
        // The template is still copied and read below, so the bundle is closed with false, and
        // only then is its file deleted.
        bundle.Close(false);
        File.Delete(file);

        var lanterns = new Lantern[2];
        for (var i = 0; i < lanterns.Length; i++)
        {
            lanterns[i] = Objects.Copy(template, Place(right, "Place", 190 + i * 250, 300, 0, 0)).Get<Lantern>()!;
            lanterns[i].Name = $"Lantern {i}";
        }
        Do("click the first lantern", () => Hand.Click(lanterns[0]));
        Do("click it again", () => Hand.Click(lanterns[0]));
        Do("click the second", () => Hand.Click(lanterns[1]));
        // Two clicks take the first lantern to its second colour and the number 2; the other has
        // had one click.
        Check("each copy counts for itself", () => lanterns[0].Count!.Text == "2" && lanterns[1].Count!.Text == "1");
        Check("the template is as it was", () => template.Get<Lantern>()!.Count!.Text == "点");
    }
}
