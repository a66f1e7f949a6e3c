using System.Numerics;
using com.world.bases.consts;

namespace com.world.bases;

/// <summary>A number that rises over an actor in a few stages and then rests until it is needed again.</summary>
public sealed class HeadInfoItem : Component
{
    /// <param name="Time">A share of the item's time.</param>
    /// <param name="Rise">A share of its speed.</param>
    private readonly record struct Stage(float Time, float Scale, float Rise);

    private static readonly Stage[]
        Gained = [new(0.1f, 1, 0.3f), new(0.3f, 1, 0.3f), new(0.1f, 1, 0.3f), new(0.4f, 1, 0.1f)],
        Critical = [new(0.02f, 1.5f, 0), new(0.5f, 0.8f, 0.1f), new(1, 0.8f, 0.7f)],
        Usual = [new(0.1f, 0.8f, 0.5f), new(0.3f, 1, 0.5f), new(0.1f, 1, 0.5f), new(0.4f, 1, 0.5f)];

    /// <summary>Experience always shows at the same place of the screen.</summary>
    private static readonly Vector3 ExpPlace = new(170, -130, 0);

    private Stage[] stages = [];
    private Action? next;
    private int stage;
    private float time, _ySpeed, _ySpeedInit;
    private Vector3 _startPosition;

    public HeadInfoItemType Type { get; private set; } = HeadInfoItemType.None;

    /// <summary>The text without colours.</summary>
    public string baseVal { get; private set; } = "";

    /// <summary>Kinds that rise at one speed; all others differ a little.</summary>
    public bool IsUpHead() => Type is HeadInfoItemType.TypePetTalentHp or HeadInfoItemType.TypePetTalentUnbeatable;

    /// <summary>Begins anew with another number; what it was doing is over.</summary>
    public void SetValue(HeadInfoItemVO info)
    {
        Type = info.type;
        baseVal = info.baseVal;
        time = info.totalShowTime;
        if (Get<Label>() is { } label)
        {
            label.Text = info.value;
            label.Alpha = 1;
            label.FontSize = info.labelSize;
        }
        if (!SetPosition(info.startPosition)) return;
        _ySpeedInit = IsUpHead() ? 100 : Randomizer.Range(220f, 260f);
        stages = Type == HeadInfoItemType.Exp ? Gained : info.isCrit || info.isFatal ? Critical : Usual;
        Transform.LocalScale = new(new Vector2(stages == Critical ? 1.5f : 1), 1);
        stage = -1;
        Next();
    }

    public void Dispose()
    {
        Type = HeadInfoItemType.None;
        HeadInfoItemPool.Instance.DeSpawn(Object);
    }

    /// <summary>Over actors that are out of sight nothing is shown.</summary>
    private bool SetPosition(Vector3 world)
    {
        var seen = Camera.Main?.WorldToViewport(world with { Y = world.Y * (1 + Randomizer.Range(-0.1f, 0.1f)) });
        if (seen is not { X: > 0 and < 1, Y: > 0 and < 1 } place || HudView.Instance is not { } hud || Camera.ForLayer(Layers.UI) is not { } ui)
        {
            Dispose();
            return false;
        }
        Object.SetParent(hud.MountPoint);
        Transform.Position = ui.ViewportToWorld(place with { Z = ui.WorldToViewport(hud.MountPoint.Transform.Position).Z });
        _startPosition = Type == HeadInfoItemType.Exp ? ExpPlace : Transform.LocalPosition;
        _startPosition.Z = _startPosition.Y;
        Transform.LocalPosition = _startPosition;
        return true;
    }

    private void Next()
    {
        if (++stage >= stages.Length)
        {
            Dispose();
            return;
        }
        var (share, scale, rise) = stages[stage];
        _ySpeed = _ySpeedInit * rise;
        var tween = ScaleTween.Begin(Object, share * time, new(scale, scale, 1));
        tween.Easing = stage == 0 ? Easing.QuadEaseIn : Easing.QuadEaseOut;
        tween.OnFinished.Clear();
        tween.OnFinished.Add(next ??= Next);
    }

    protected override void OnStep()
    {
        _startPosition.Y += Clock.Delta * _ySpeed;
        Transform.LocalPosition = _startPosition;
    }
}
