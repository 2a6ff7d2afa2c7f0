/*
 * Lets the player choose a picture and cut out the part that a frame shows. Begin resets
 * everything and fills the grid with thumbnails. A click on one, or a dropped file, leads to
 * Choose, which reads the file on another thread and shows it through Show. Drag and wheel change
 * the PictureView, and Place carries its offset and size over to the image. Cut asks the same view
 * for the visible part and writes it as a JPEG. Files are read and written in tasks, and
 * FrameLoop.Post brings the results back to the objects on screen.
 */
using System.IO;
using System.Threading.Tasks;

/// <summary>Shows the newest pictures and the chosen one behind a frame, which drag and wheel move.</summary>
public class PictureCutter : Script, IDragHandler, IScrollHandler
{
    const int Count = 12, ThumbSize = 200, ViewSize = 2048;
    const float WheelStep = 1.1f;

    public RawImage Picture = null!;
    /// <summary>A grid for the newest pictures.</summary>
    public RectTransform Thumbs = null!;
    /// <summary>Says that the last choice was of no use.</summary>
    public SceneObject Fault = null!;

    /// <summary>
    /// Null until Begin, which must therefore come before any choice.
    /// </summary>
    PictureView view = null!;
    Photo? photo;
    bool isFace;
    // Of the last choice: an earlier picture may be unpacked later.
    int choice;
    // Likewise of the last beginning, for the small ones.
    int beginning;

    public bool HasPicture => photo != null;

    public void Begin(bool isFace)
    {
        this.isFace = isFace;
        view = new(((RectTransform)Transform).Rect.Size);
        Show(null);
        // Show(null) has just switched the fault on, as it does for an unreadable file. At the
        // beginning nothing has failed yet, so this must follow it.
        Fault.SetActive(false);
        // Counts down so that the remaining indices stay right even if a child leaves the list at
        // once.
        for (var i = Thumbs.ChildCount - 1; i >= 0; i--) Objects.Destroy(Thumbs.Child(i).Object);
        // Makes a picture still being read from an earlier opening too old to be shown.
        choice++;
        var current = ++beginning;
        Task.Run(() =>
        {
            // Each thumbnail is posted as soon as it is read, so the grid fills one by one, newest
            // first. Files that can't be read are left out.
            foreach (var file in PictureFolder.Newest(Count))
                if (Photo.Read(file, ThumbSize) is { } thumb) FrameLoop.Post(() =>
                {
                    if (current == beginning) AddThumb(thumb, file);
                });
        });
    }

    public void Choose(string file)
    {
        var current = ++choice;
        Task.Run(() =>
        {
            var read = Photo.Read(file, ViewSize);
            FrameLoop.Post(() =>
            {
                // If A and then B are chosen and A is ready last, A's number is no longer the
                // current one and it is dropped. A null result still goes to Show, which then
                // reports the fault.
                if (this != null && current == choice) Show(read);
            });
        });
    }

    /// <summary>Writes what the frame shows.</summary>
    /// <param name="longest">Pixels of its longest side.</param>
    /// <param name="done">Gets the file's path; not called when it can't be written.</param>
    public void Cut(string file, int longest, Action<string> done)
    {
        if (photo is not { } whole) return;
        // Picture and part are taken before the task starts, so dragging or another choice during
        // the writing doesn't change the result.
        var (x, y, width, height) = view.Part();
        Task.Run(() =>
        {
            try
            {
                Directory.CreateDirectory(Path.GetDirectoryName(file)!);
                File.WriteAllBytes(file, whole.ToJpeg(x, y, width, height, longest));
                FrameLoop.Post(() => done(file));
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException) { EngineLog.Error($"the picture is not written: {e.Message}"); }
        });
    }

    public void OnDrag(PointerEvent e)
    {
        if (photo == null) return;
        // Divided by the canvas scale to get the frame's units: at scale 2, a drag of 10 moves the
        // picture by 5.
        view.Move(e.Delta / Picture.Canvas!.ScaleFactor);
        Place();
    }

    public void OnScroll(PointerEvent e)
    {
        if (photo == null) return;
        // Steps multiply: two up give 1.21, one down about 0.91, so the same way back restores the
        // zoom unless a limit was hit.
        view.Zoom(MathF.Pow(WheelStep, e.ScrollDelta.Y));
        Place();
    }

    protected override void OnUpdate()
    {
        // Of several files dropped together only the first counts.
        if (Screen.Input.Dropped is [var file, ..]) Choose(file);
    }

    protected override void OnDestroy() => Objects.Destroy(Picture.OrNull()?.Texture);

    void Show(Photo? chosen)
    {
        photo = chosen;
        Fault.SetActive(chosen == null);
        // The old texture belongs to this class and is destroyed before its place is taken.
        Objects.Destroy(Picture.Texture);
        Picture.Texture = chosen?.ToTexture("Photo");
        Picture.Enabled = chosen != null;
        if (chosen == null) return;
        view.Begin(chosen.Width, chosen.Height, isFace);
        Place();
    }

    void Place() => Picture.RectTransform.Place(new(.5f), view.Offset, view.Size);

    void AddThumb(Photo thumb, string file)
    {
        // The post may arrive after the window has been closed.
        if (this == null || Thumbs == null) return;
        var cell = SceneObject.Create<RectTransform>("Button_Picture", Thumbs);
        cell.Layer = Thumbs.Object.Layer;
        cell.Add<NoDrawingRayCast>();
        cell.Add<Button>().OnClick.Add(() => Choose(file));
        var image = SceneObject.Create<RectTransform>("Thumb", cell.Transform).Add<RawImage>();
        image.Object.Layer = cell.Layer;
        // The picture lets hits through to the cell around it, which carries the button.
        image.TakesHits = false;
        image.Texture = thumb.ToTexture("Thumb");
        image.RectTransform.Size = new(thumb.Width, thumb.Height);
    }
}
