/*
 * Checks that textures can give their pixels again and again, whether painted, decoded from a
 * photo or given as bytes, and that painted ones come back from the disk cache. The cache folder
 * is static, so the constructor points it at a temporary folder and Dispose takes it away again.
 * Other tests cover which surfaces count as worn, what happens to broken input and destroyed
 * textures, and noise that tiles.
 */
namespace Brackenride.Engine.Tests;

public sealed class PaintedTextureTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("textures").FullName;

    public PaintedTextureTests() => TextureCache.Folder = new CacheFolder(_folder);

    public void Dispose()
    {
        // The cache lets go of the folder before it is deleted, so nothing later looks for files
        // there.
        TextureCache.Folder = new CacheFolder(null);
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void A_painted_texture_is_painted_once_and_then_read_from_disk()
    {
        var strokes = 0;
        Texture Paint() => Texture.Paint("boards", 16, 8, (u, v) =>
        {
            // Interlocked keeps the count right even if strokes are painted on several threads.
            Interlocked.Increment(ref strokes);
            return new Texel(new Vector3(u, v, 0), Roughness: 0.5f, Height: u);
        });

        var first = Paint();
        // Taken before the second texture is made, so the first has been painted by then and the
        // second can find it on disk.
        var (color, detail) = (first.TakePixels()[0].Rgba, first.Detail!.TakePixels()[0].Rgba);
        var second = Paint();

        // The first one, too, can come back after it was put away.
        foreach (var texture in (Texture[])[second, first])
        {
            Assert.Equal(color, texture.TakePixels()[0].Rgba);
            Assert.Equal(detail, texture.Detail!.TakePixels()[0].Rgba);
        }
        // One stroke for each of the 128 texels. Checked last, so a repaint by any of the later
        // takes, of colour or detail, would show.
        Assert.Equal(16 * 8, strokes);
    }

    [Fact]
    public void A_photo_can_be_looked_at_again_after_it_was_put_away()
    {
        var file = ImageFile.EncodePhoto(new PixelGrid(8, 4, [.. Enumerable.Range(0, 8 * 4 * 4).Select(static i => i % 4 == 3 ? (byte)255 : (byte)i)]), 90);
        var photo = Texture.FromImageFile("photo", 8, 4, file);

        var first = photo.TakePixels()[0];

        Assert.Equal((8, 4), (first.Width, first.Height));
        // Compares two takes with each other and not with the source bytes, so changes made by the
        // photo encoding do not matter.
        Assert.Equal(first.Rgba, photo.TakePixels()[0].Rgba);
    }

    [Fact]
    public void A_picture_is_written_to_a_file_as_it_is_and_can_still_be_seen()
    {
        byte[] pixels = [10, 20, 30, 255, 40, 50, 60, 128, 70, 80, 90, 255, 100, 110, 120, 255];
        var picture = new Texture("picture", 2, 2, pixels);

        // Writing the file comes first: it must not use up the pixels that the next line takes.
        // The texel with alpha 128 shows that transparency is kept unchanged.
        Assert.Equal(pixels, ImageFile.Decode(picture.ToPngFile())!.Value.Rgba);
        Assert.Equal(pixels, picture.TakePixels()[0].Rgba);
    }

    [Fact]
    public void A_surface_is_put_away_when_nothing_wears_it_any_more_not_even_something_hidden()
    {
        using var host = new HeadlessHost();
        Texture wall = Plain("wall"), rock = Plain("rock"), waves = Plain("waves"), gone = Plain("gone");
        Wear("house", new Material("wall") { MainTexture = wall });
        // The cliff is hidden but not destroyed, so its rock must still count as worn.
        Wear("cliff", new Material("ground") { Kind = SurfaceKind.Terrain, RockTexture = rock }).SetActive(false);
        Wear("lake", new Material("water") { DetailTexture = waves.Detail });
        Wear("shed", new Material("planks") { MainTexture = gone }).DestroyNow();

        // A texture brings its detail along, but a detail worn alone does not bring its texture:
        // waves itself is missing. The order is compared too.
        Assert.Equal([wall, wall.Detail!, rock, rock.Detail!, waves.Detail!], PaintedSurfaces.FindWorn());

        static Texture Plain(string name) => Texture.Paint(name, 8, 8, static (_, _) => default);

        static SceneObject Wear(string name, Material material)
        {
            var thing = new SceneObject(name);
            thing.AddComponent<MeshRenderer>(r => r.Material = material);
            return thing;
        }
    }

    [Fact]
    public void A_damaged_file_of_a_texture_only_costs_the_time_to_paint_it_again()
    {
        static Texture Paint() => Texture.Paint("dirt", 8, 8, static (u, _) => new Texel(new Vector3(u)));
        var before = Paint().TakePixels()[0].Rgba;

        // Overwrites each cached file with text that is no texture. The next take has to notice
        // and paint again, and the same strokes give the same bytes.
        foreach (var file in Directory.GetFiles(_folder, "*", SearchOption.AllDirectories)) File.WriteAllText(file, "scratched");

        Assert.Equal(before, Paint().TakePixels()[0].Rgba);
    }

    [Fact]
    public void A_drawing_that_fails_is_a_white_spot_and_not_the_end_of_the_picture()
    {
        var pixels = Texture.FromSvg("broken", "no drawing", 64, 64).TakePixels();

        // A single level of one white texel, not the 64 by 64 that was asked for.
        Assert.Equal([255, 255, 255, 255], Assert.Single(pixels).Rgba);
    }

    [Fact]
    public void A_surface_whose_texture_is_gone_is_plain()
    {
        var picture = Texture.Paint("wall", 8, 8, static (u, _) => new Texel(new Vector3(u)));
        var material = new Material("wall") { MainTexture = picture, DirtTexture = picture };

        picture.DestroyNow();

        // One texture was worn in two places and both must come back as null. DetailTexture was
        // not set here and must be null too.
        Assert.Equal((null, null, null), (material.MainTexture, material.DetailTexture, material.DirtTexture));
    }

    [Fact]
    public void Noise_with_a_period_runs_on_over_the_edge_of_a_tile()
    {
        // The two points lie 4 apart in x, which is the period, so they must agree. Steps of 0.37
        // try eleven rows at uneven places within a tile.
        for (var y = 0.1f; y < 4; y += 0.37f)
        {
            Assert.Equal(Noise.Fractal(0.25f, y, 4, 4, 4), Noise.Fractal(4.25f, y, 4, 4, 4), 3);
            Assert.Equal(Noise.Cells(0.25f, y, 4, 4).Nearest, Noise.Cells(4.25f, y, 4, 4).Nearest, 3);
        }
    }
}
