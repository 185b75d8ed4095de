namespace Brackenride;

/// <summary>Photographs what its camera sees, without the pages over it, for those who need pictures of the game.</summary>
public sealed class EditorScreenShots : Component
{
    const string Number = "CurrentScreenshotNumber";

    /// <summary>The picture is clear where the sky would be.</summary>
    public bool AlphaBackground = true;

    /// <summary>How many times as wide and high as the window it is.</summary>
    public int ScaleMultiplier = 1;

    /// <summary>The picture appears with the next frame.</summary>
    public Texture Screenshot()
    {
        var picture = Texture.ForCamera("Screenshot", (int)Screen.Width * ScaleMultiplier, (int)Screen.Height * ScaleMultiplier);
        StartRoutine(Draw(picture));
        return picture;
    }

    /// <summary>Puts one into a folder on the desktop.</summary>
    public void TakeScreenShot() => StartRoutine(Save(Screenshot()));

    /// <summary>With a camera beside the one that fills the window, so that nobody sees it happen.</summary>
    IEnumerator<Wait?> Draw(Texture picture)
    {
        var seen = GetComponent<Camera>()!;
        var camera = new SceneObject("Photographer", Transform).AddComponent<Camera>(c =>
        {
            (c.FieldOfView, c.Near, c.Far, c.CullingMask) = (seen.FieldOfView, seen.Near, seen.Far, seen.CullingMask);
            (c.FocusDistance, c.DepthOfField, c.Atmosphere) = (seen.FocusDistance, seen.DepthOfField, seen.Atmosphere);
            (c.HasSky, c.Target) = (seen.HasSky && !AlphaBackground, picture);
        });
        while (!picture.IsDrawnByCamera) yield return null;
        camera.SceneObject.Destroy();
    }

    static IEnumerator<Wait?> Save(Texture picture)
    {
        while (!picture.IsDrawnByCamera) yield return null;
        var file = picture.ToPngFile();
        picture.Destroy();
        var number = Preferences.GetInt(Number, 0);
        var folder = Environment.GetFolderPath(Environment.SpecialFolder.Desktop, Environment.SpecialFolderOption.DoNotVerify) + "/ScreenShots/";
        Directory.CreateDirectory(folder);
        File.WriteAllBytes($"{folder}ScreenShot{number}.png", file);
        Preferences.SetInt(Number, number + 1);
    }
}
