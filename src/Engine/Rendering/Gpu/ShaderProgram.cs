/*
 * Builds a GL program from two embedded shader texts and sets its uniforms by name. The
 * constructor compiles both behind the same header of switches, links them and ties the shared
 * Frame block to its binding point. The Set methods write to whichever program is in use, so Use
 * has to come first; WithTexture calls it by itself. Any failure to compile or link throws with
 * the driver's log.
 */
using System.Text;
using Silk.NET.OpenGL;

namespace Brackenride.Engine;

/// <summary>A pair of shaders from the files in Shaders/, built for one picture quality.</summary>
sealed class ShaderProgram
{
    const string IncludeMark = "#include \"";

    readonly Dictionary<string, int> _places = [];
    readonly uint _id;

    /// <param name="switches">Names that the shaders' conditions test.</param>
    public ShaderProgram(string vertexFile, string fragmentFile, params ReadOnlySpan<string> switches)
    {
        // GLSL wants the version ahead of all else, so the files must not bring a version line of
        // their own.
        var start = new StringBuilder("#version 330 core\n");
        foreach (var name in switches) start.Append("#define ").Append(name).Append('\n');

        var gl = Gpu.Gl;
        _id = gl.CreateProgram();
        uint vertex = Compile(ShaderType.VertexShader, vertexFile, start.ToString()),
            fragment = Compile(ShaderType.FragmentShader, fragmentFile, start.ToString());
        gl.AttachShader(_id, vertex);
        gl.AttachShader(_id, fragment);
        gl.LinkProgram(_id);
        if (gl.GetProgram(_id, ProgramPropertyARB.LinkStatus) == 0)
            throw new InvalidOperationException($"{vertexFile} and {fragmentFile} don't fit: {gl.GetProgramInfoLog(_id)}");
        // Attached shaders are only marked here; GL drops them together with the program.
        gl.DeleteShader(vertex);
        gl.DeleteShader(fragment);

        var frame = gl.GetUniformBlockIndex(_id, "Frame");
        // uint.MaxValue is GL's answer when the program has no active block of that name.
        if (frame != uint.MaxValue) gl.UniformBlockBinding(_id, frame, FrameConstants.Binding);
    }

    public void Free() => Gpu.Gl.DeleteProgram(_id);

    public void Use() => Gpu.Gl.UseProgram(_id);

    /// <summary>Says once from which slot the shader reads a texture.</summary>
    public ShaderProgram WithTexture(string name, int slot)
    {
        Use();
        Gpu.Gl.Uniform1(PlaceOf(name), slot);
        return this;
    }

    public void Set(string name, float value) => Gpu.Gl.Uniform1(PlaceOf(name), value);

    public void Set(string name, Vector2 value) => Gpu.Gl.Uniform2(PlaceOf(name), value.X, value.Y);

    public void Set(string name, Vector3 value) => Gpu.Gl.Uniform3(PlaceOf(name), value.X, value.Y, value.Z);

    public void Set(string name, Vector4 value) => Gpu.Gl.Uniform4(PlaceOf(name), value.X, value.Y, value.Z, value.W);

    /// <summary>Rows of numbers here are columns there, which is just what turns row vectors into column vectors.</summary>
    public unsafe void Set(string name, in Matrix4x4 value)
    {
        fixed (Matrix4x4* first = &value) Gpu.Gl.UniformMatrix4(PlaceOf(name), 1, false, (float*)first);
    }

    int PlaceOf(string name)
    {
        // A name that the program lacks gives -1, which is remembered too; GL ignores values set
        // at -1, so setting it does nothing.
        if (!_places.TryGetValue(name, out var place)) _places[name] = place = Gpu.Gl.GetUniformLocation(_id, name);
        return place;
    }

    static uint Compile(ShaderType type, string file, string start)
    {
        var text = new StringBuilder(start);
        // Each shader starts with an empty set, so both may include the same file.
        Append(file, text, []);
        var gl = Gpu.Gl;
        var shader = gl.CreateShader(type);
        gl.ShaderSource(shader, text.ToString());
        gl.CompileShader(shader);
        return gl.GetShader(shader, ShaderParameterName.CompileStatus) != 0
            ? shader
            : throw new InvalidOperationException($"{file} doesn't compile: {gl.GetShaderInfoLog(shader)}");
    }

    static void Append(string file, StringBuilder text, HashSet<string> included)
    {
        // Adding the name before reading stops files that include each other from going round
        // forever, and pastes a shared file once.
        if (!included.Add(file)) return;
        using var reader = new StreamReader(typeof(ShaderProgram).Assembly.GetManifestResourceStream(file)!);
        while (reader.ReadLine() is { } line)
        {
            // Cuts off the mark and the closing quote: #include "Light" asks for Light. The mark
            // must open the line and the quote must end it.
            if (line.StartsWith(IncludeMark)) Append(line[IncludeMark.Length..^1], text, included);
            else text.Append(line).Append('\n');
        }
    }
}
