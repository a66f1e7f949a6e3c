using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>A platform without window, sound or person: tests set the input and step frames as fast as the machine can.</summary>
public sealed class Headless : IPlatform
{
    public HeadlessGraphics Graphics { get; } = new();
    public HeadlessInput Input { get; } = new();
    public HeadlessSound Sound { get; } = new();
    public HeadlessDevice Device { get; } = new();
    public string PersistentFolder { get; init; } = Path.Combine(Path.GetTempPath(), "lanternvale-" + Environment.ProcessId);
    public string PackagedFolder { get; init; } = AppContext.BaseDirectory;

    IGraphics IPlatform.Graphics => Graphics;
    ISoundDevice IPlatform.Sound => Sound;
    IInputSource IPlatform.Input => Input;
    IDevice IPlatform.Device => Device;

    /// <summary>Starts the engine on a new headless platform, with the game's packed content if a folder is given.</summary>
    public static Headless Start(string? content = null)
    {
        var platform = new Headless { PackagedFolder = content ?? AppContext.BaseDirectory };
        App.Start(platform);
        Background.Immediate = true;
        return platform;
    }
}

public sealed class HeadlessInput : IInputSource
{
    public HashSet<Key> Held { get; } = [];
    public Vector2 Pointer { get; set; }
    public bool PointerHeld { get; set; }
    public float Wheel { get; set; }
    public string TypedText { get; set; } = "";
    public string Clipboard { get; set; } = "";
    public bool IsHeld(Key key) => Held.Contains(key);
}

/// <summary>A device whose facts and answers the test sets, and which remembers what it was asked to do.</summary>
public sealed class HeadlessDevice : IDevice
{
    public string Id { get; set; } = "headless";
    public string Model { get; set; } = "Test";
    public string System { get; set; } = "None";
    public float Battery { get; set; } = 1;
    public Reachability Network { get; set; } = Reachability.LocalNetwork;

    /// <summary>What the person chooses next time, and says into the microphone.</summary>
    public byte[]? Picture { get; set; }
    public byte[] Voice { get; set; } = [];

    public List<string> Opened { get; } = [];
    public int Vibrations { get; private set; }
    public System.Numerics.Vector3 Acceleration { get; set; } = new(0, -1, 0);

    public void OpenAddress(string address)
    {
        if (WebAddress.IsWeb(address, out _)) Opened.Add(address);
    }

    public void ShowFile(string path) => Opened.Add(path);

    public void ChoosePicture(Action<byte[]?> chosen) => MainThread.Post(() => chosen(Picture));
    public void StartRecording(int rate) { }
    public byte[] StopRecording() => Voice;
    public void Vibrate() => Vibrations++;
    public void KeepAwake() { }
}

/// <summary>Remembers what was asked to play.</summary>
public sealed class HeadlessSound : Silence
{
    public List<(AudioClip Clip, float Volume, bool Loop)> Played { get; } = [];

    public override IVoice Play(AudioClip clip, float volume, bool loop)
    {
        Played.Add((clip, volume, loop));
        return base.Play(clip, volume, loop);
    }
}

/// <summary>Draws nothing and counts what it was asked to draw.</summary>
public sealed class HeadlessGraphics : IGraphics
{
    public int Width { get; set; } = 960;
    public int Height { get; set; } = 640;
    public int DrawCalls { get; private set; }
    public int Triangles { get; private set; }

    public void ResetCounters()
    {
        DrawCalls = 0;
        Triangles = 0;
    }

    public IGeometry CreateGeometry() => new Geometry();

    public IDisposable CreateBody(ReadOnlySpan<BodyVertex> vertices, ReadOnlySpan<ushort> indices) => new Geometry { Indices = indices.Length };

    public void Prepare(Texture picture) { }

    public void Begin(in Pass pass) { }

    public void DrawGeometry(IGeometry geometry, int firstIndex, int indexCount, in Matrix4x4 world, Material material, in ClipArea? clip = null) => Count(indexCount);

    public void DrawBody(IDisposable body, ReadOnlySpan<Matrix4x4> bones, Material material) => Count(((Geometry)body).Indices);

    public void ForgetDepth() { }

    public void End() { }

    private void Count(int indices)
    {
        DrawCalls++;
        Triangles += indices / 3;
    }

    private sealed class Geometry : IGeometry
    {
        public int Indices;
        public void Set(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<ushort> indices) => Indices = indices.Length;
        public void Dispose() { }
    }
}
