using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>
/// Sends out small pictures that face the camera. It rests while its object is hidden and begins anew when that is shown. The
/// object's scale moves where particles start but changes neither their size nor their speed: whoever scales an effect sets those.
/// </summary>
public sealed class ParticleEmitter : Renderer, IPainted
{
    private readonly Quads _quads = new();
    private Particle[] _particles = [];
    private int _count;
    private float _owed;
    private uint _chance = 2463534242;
    private Vector3 _lowest, _highest;

    private struct Particle
    {
        public Vector3 Place, Speed;
        public float Age, Life, Size, Turn, Spin;
    }

    /// <summary>Particles a second, and at once at each beginning of <see cref="Duration"/>.</summary>
    public float Rate = 10;
    public int Burst;
    /// <summary>Seconds that a particle lives.</summary>
    public float Lifetime = 1;
    /// <summary>Width in world units at the start, and what becomes of it by the end, as a factor.</summary>
    public float StartSize = 0.2f, SizeAtEnd = 1;
    /// <summary>World units a second, along the object's forward axis; below 0 backwards.</summary>
    public float StartSpeed = 1;
    /// <summary>How far particles stray from the forward axis, in degrees: 0 is a jet, 180 all around.</summary>
    public float Spread = 20;
    /// <summary>Particles start within this distance, on the object's x–y plane.</summary>
    public float Radius;
    /// <summary>Speed that is gained each second, in the world: (0, -9.8, 0) falls.</summary>
    public Vector3 Pull;
    /// <summary>Largest turn a second, in degrees.</summary>
    public float Spin;
    /// <summary>How much life, size and speed differ from particle to particle, from 0 to 1.</summary>
    public float Variety = 0.3f;
    public Color Color = Color.White, ColorAtEnd = new(1, 1, 1, 0);
    /// <summary>Seconds of sending; then it ends or, looping, begins again.</summary>
    public float Duration = 1;
    /// <summary>Seconds of waiting before each round.</summary>
    public float Delay;
    public bool Loop = true;
    /// <summary>Particles stay behind when the object moves on.</summary>
    public bool StaysBehind = true;
    /// <summary>Particles lie in the object's x–y plane instead of facing the camera: rings on the ground.</summary>
    public bool Flat;
    /// <summary>Plays by itself whenever it is shown.</summary>
    public bool Automatic = true;

    public Material Material { get; set; } = new() { Blend = Blend.Add };

    [Stored] public Texture? Texture { get => Material.Texture; set => Material.Texture = value; }
    [Stored] public Blend Blend { get => Material.Blend; set => Material.Blend = value; }

    /// <summary>Whether it sends particles out.</summary>
    public bool IsPlaying { get; private set; }

    public int Count => _count;

    /// <summary>Seconds since the beginning of the present round.</summary>
    public float Time { get; private set; }

    public void Play()
    {
        if (IsPlaying) return;
        IsPlaying = true;
        Time = -Delay;
        if (Delay <= 0) Send(Burst);
    }

    /// <summary>Sends out no more; what is under way lives on.</summary>
    public void Stop() => IsPlaying = false;

    /// <summary>Takes away what is under way, also of the emitters below unless that is not wanted.</summary>
    public void Clear(bool withChildren = true)
    {
        _count = 0;
        if (!withChildren) return;
        foreach (var child in Object.Children)
            foreach (var emitter in child.GetAllBelow<ParticleEmitter>(includeInactive: true)) emitter.Clear(withChildren: false);
    }

    /// <summary>Begins again from time 0 with nothing under way.</summary>
    public void Restart()
    {
        Stop();
        Clear(withChildren: false);
        Play();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        if (Automatic) Restart();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Stop();
        _count = 0;
    }

    protected override void OnDestroy() => _quads.Dispose();

    protected override void OnStep()
    {
        var seconds = Clock.Delta;
        Age(seconds);
        if (!IsPlaying) return;
        var hasWaited = Time < 0;
        Time += seconds;
        if (Time < 0) return;
        if (hasWaited) Send(Burst);
        _owed += Rate * seconds;
        Send((int)_owed);
        _owed -= (int)_owed;
        if (Time < Duration) return;
        Stop();
        if (Loop) Play();
    }

    public override (Vector3 Center, float Radius) Reach
    {
        get
        {
            var middle = (_lowest + _highest) / 2;
            return (StaysBehind ? middle : middle + Transform.Position, Vector3.Distance(_lowest, _highest) / 2 + MathF.Abs(StartSize) * MathF.Max(1, SizeAtEnd));
        }
    }

    protected override void Draw(IGraphics graphics, Camera camera)
    {
        if (_count == 0) return;
        var plane = Flat ? Transform : camera.Transform;
        var (right, up) = (plane.Right, plane.Up);
        var origin = StaysBehind ? Vector3.Zero : Transform.Position;
        _quads.Clear();
        for (var i = 0; i < _count; i++)
        {
            ref var particle = ref _particles[i];
            var part = particle.Age / particle.Life;
            var size = particle.Size * (1 + (SizeAtEnd - 1) * part) / 2;
            var (sin, cos) = MathF.SinCos(particle.Turn);
            _quads.Add(origin + particle.Place, (right * cos + up * sin) * size, (up * cos - right * sin) * size, Color.Lerp(Color, ColorAtEnd, part).Pack());
        }
        Material.Texture ??= BuiltInPictures.SoftDisc;
        _quads.Draw(graphics, Matrix4x4.Identity, Material);
    }

    private void Age(float seconds)
    {
        _lowest = new(float.MaxValue);
        _highest = new(float.MinValue);
        for (var i = _count - 1; i >= 0; i--)
        {
            ref var particle = ref _particles[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Life) { particle = _particles[--_count]; continue; }
            particle.Speed += Pull * seconds;
            particle.Place += particle.Speed * seconds;
            particle.Turn += particle.Spin * seconds;
            Include(particle.Place);
        }
        if (_count == 0)
        {
            _lowest = default;
            _highest = default;
        }
    }

    private void Send(int wanted)
    {
        for (; wanted > 0; wanted--)
        {
            if (_count == _particles.Length) Array.Resize(ref _particles, Math.Max(16, _count * 2));
            var way = Transform.Direction(Direction());
            var start = Transform.Direction(Within(Radius) * Vector3.Abs(Transform.WorldScale));
            _particles[_count++] = new()
            {
                Place = StaysBehind ? Transform.Position + start : start,
                Speed = way * StartSpeed * Varied(),
                Life = MathF.Max(0.01f, Lifetime * Varied()),
                Size = StartSize * Varied(),
                Turn = Spin == 0 ? 0 : Chance() * MathF.Tau,
                Spin = (Chance() * 2 - 1) * Spin * Angles.ToRadians,
            };
            Include(_particles[_count - 1].Place);
        }
    }

    private void Include(Vector3 place)
    {
        _lowest = Vector3.Min(_lowest, place);
        _highest = Vector3.Max(_highest, place);
    }

    private Vector3 Direction()
    {
        var lean = Spread * Angles.ToRadians;
        var cos = 1 - Chance() * (1 - MathF.Cos(lean));
        var sin = MathF.Sqrt(MathF.Max(0, 1 - cos * cos));
        var (y, x) = MathF.SinCos(Chance() * MathF.Tau);
        return new(x * sin, y * sin, cos);
    }

    private Vector3 Within(float radius)
    {
        if (radius == 0) return default;
        var (y, x) = MathF.SinCos(Chance() * MathF.Tau);
        return new Vector3(x, y, 0) * radius * MathF.Sqrt(Chance());
    }

    private float Varied() => 1 + (Chance() * 2 - 1) * Variety;

    /// <summary>A number from 0 to 1. Each emitter has its own row of them, so that the game's dice do not depend on what is drawn.</summary>
    private float Chance()
    {
        _chance ^= _chance << 13;
        _chance ^= _chance >> 17;
        _chance ^= _chance << 5;
        return (_chance >> 8) / (float)(1 << 24);
    }
}
