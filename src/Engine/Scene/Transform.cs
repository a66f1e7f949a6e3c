using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>
/// Place, turn and size of a scene object, below its parent's. The world is left-handed: y up, ground on x–z,
/// yaw 0 faces +z and yaw 90 faces +x. World values are worked out when asked for and kept until something above changes.
/// </summary>
public sealed class Transform
{
    private Vector3 _position;
    private Quaternion _rotation = Quaternion.Identity;
    private Vector3 _scale = Vector3.One;
    private Matrix4x4 _world = Matrix4x4.Identity;
    private bool _worldKnown;

    internal Transform(SceneObject owner) => Object = owner;

    public SceneObject Object { get; }

    public Transform? Parent => Object.Parent?.Transform;

    /// <summary>Changes whenever the world placement may have changed since it was last read.</summary>
    public int Version { get; private set; }

    public Vector3 LocalPosition
    {
        get => _position;
        set { if (_position != value) { _position = value; Invalidate(); } }
    }

    public Quaternion LocalRotation
    {
        get => _rotation;
        set { if (_rotation != value) { _rotation = value == default ? Quaternion.Identity : value; Invalidate(); } }
    }

    public Vector3 LocalScale
    {
        get => _scale;
        set { if (_scale != value) { _scale = value; Invalidate(); } }
    }

    public Vector3 LocalEuler { get => Angles.ToEuler(_rotation); set => LocalRotation = Angles.FromEuler(value); }

    public Matrix4x4 World
    {
        get
        {
            if (_worldKnown) return _world;
            _world = Angles.Compose(_position, _rotation, _scale);
            if (Parent is { } parent) _world *= parent.World;
            _worldKnown = true;
            return _world;
        }
    }

    public Vector3 Position
    {
        get => World.Translation;
        set => LocalPosition = Parent is { } parent ? parent.InversePoint(value) : value;
    }

    public Quaternion Rotation
    {
        get => Parent is { } parent ? Quaternion.Normalize(parent.Rotation * _rotation) : _rotation;
        set => LocalRotation = Parent is { } parent && value != default ? Quaternion.Normalize(Quaternion.Conjugate(parent.Rotation) * value) : value;
    }

    public Vector3 Euler { get => Angles.ToEuler(Rotation); set => Rotation = Angles.FromEuler(value); }

    /// <summary>World scale along the object's own axes, with the sign of the local scales above it.</summary>
    public Vector3 WorldScale
    {
        get => Parent is { } parent ? parent.WorldScale * _scale : _scale;
    }

    public Vector3 Forward { get => Vector3.Transform(Vector3.UnitZ, Rotation); set => Rotation = Angles.LookAlong(value, Vector3.UnitY); }

    public Vector3 Right { get => Vector3.Transform(Vector3.UnitX, Rotation); set => Rotation = Angles.FromTo(Vector3.UnitX, value); }

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Vector3 Point(Vector3 local) => Vector3.Transform(local, World);

    public Vector3 InversePoint(Vector3 world) => Vector3.Transform(world, Angles.InverseOrFlat(World));

    public Vector3 Direction(Vector3 local) => Vector3.Transform(local, Rotation);

    public Vector3 InverseDirection(Vector3 world) => Vector3.Transform(world, Quaternion.Conjugate(Rotation));

    public void LookAt(Vector3 target)
    {
        var way = target - Position;
        if (way.LengthSquared() > 1e-12f) Rotation = Angles.LookAlong(way, Vector3.UnitY);
    }

    /// <summary>Leads from this space into that of something above it; unlike a way through the world it is exact.</summary>
    internal Matrix4x4 LocalTo(Transform above)
    {
        if (above == this) return Matrix4x4.Identity;
        var way = Angles.Compose(_position, _rotation, _scale);
        for (var at = Parent; at != null && at != above; at = at.Parent) way *= Angles.Compose(at._position, at._rotation, at._scale);
        return way;
    }

    /// <summary>Moves along the object's own axes.</summary>
    public void Move(Vector3 local) => Position += Direction(local);

    /// <summary>Turns by Euler degrees, about the object's own axes or the world's.</summary>
    public void Turn(Vector3 degrees, bool aboutWorld = false)
    {
        var turn = Angles.FromEuler(degrees);
        if (aboutWorld) Rotation = turn * Rotation;
        else LocalRotation = _rotation * turn;
    }

    internal void SetWorldPose(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        Position = position;
        Rotation = rotation;
        var above = Parent?.WorldScale ?? Vector3.One;
        LocalScale = new(Divide(scale.X, above.X), Divide(scale.Y, above.Y), Divide(scale.Z, above.Z));

        static float Divide(float a, float b) => b == 0 ? a : a / b;
    }

    internal void Invalidate()
    {
        if (!_worldKnown) return; // then nothing below is known either
        _worldKnown = false;
        Version++;
        foreach (var child in Object.ChildList) child.Transform.Invalidate();
    }
}
