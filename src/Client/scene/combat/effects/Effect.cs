using System.Numerics;

namespace com.world.bases;

/// <summary>An order for a visual effect. The effect's controller keeps it for as long as the effect lives.</summary>
public partial class Effect
{
    /// <summary>The bundle of its template, and the key of the holder that it was given.</summary>
    public string URL = "", DictKey = "";

    public uint Id;

    /// <summary>While it waits: it is only to be kept at hand.</summary>
    public bool EnterFrameUpdateCache;

    // ---- where --------------------------------------------------------------------------------------------------------

    /// <summary>Where it begins, how it is turned, and how far it stands from there along its own axes.</summary>
    public Vector3 BasePosition, EulerAngles, Offset;

    /// <summary>Its size, when above 0.</summary>
    public float Zoom;

    /// <summary>Whom it follows.</summary>
    public SceneObject? Target;

    /// <summary>It faces the camera, or keeps its bearing in the world, instead of turning with its target.</summary>
    public bool NeedRotationForMain, NeedRotationZero;

    /// <summary>It is drawn over the interface, and stretched to the screen's shape.</summary>
    public bool UIEffect, isFullScreen;

    /// <summary>Its holder outlives the scene.</summary>
    public bool NeedCache;

    /// <summary>A note of the caller; every effect ends by its time.</summary>
    public bool AutoDestroy;

    // ---- when ---------------------------------------------------------------------------------------------------------

    /// <summary>Seconds to wait before it begins, and to last; 0 lasts as long as the template does.</summary>
    public float DelayTime, LastTime;

    /// <summary>Called once with the effect's holder, or with nothing when it cannot be shown.</summary>
    public Action<SceneObject?>? CreatedCallback;

    /// <summary>Called when it has ended; for one that cannot be shown, when it would have.</summary>
    public Action? PlayedCallback;

    /// <summary>Who cast it: it ends when that one falls or is broken off.</summary>
    public SkillController? SkillController;

    // ---- as a bullet --------------------------------------------------------------------------------------------------

    public bool IsBullet;
    public BulletType BulletType;

    /// <summary>Units a second; degrees for those that turn.</summary>
    public float Speed;

    /// <summary>How far it flies, or turns, at the most.</summary>
    public float MaxTravelDistance, RotateAngle;

    /// <summary>Whom it homes in on.</summary>
    public SceneObject? TraceTarget;

    /// <summary>Seconds until its first blow, and between two.</summary>
    public float Check_delay, CheckInterval;

    /// <summary>Which of the skill's bullets it is.</summary>
    public int EffectIndex;

    public Damage? damage;
    public bool HasShowBeAttackedSound;

    /// <summary>The monster that it calls to where it is after some seconds; 1 calls a double of the caster.</summary>
    public int callMonsterId;
    public float callMonsterDelay;
}

public enum BulletType
{
    Normal = 1, Push, Penetration, Penetration_OneDamage, Auto, Auto_Warning, Use_Warning, Trace, SinPath, FollowOwner, AutoWidth, Link,
    Rotation, Random_Warning, Return, Ray, Ejection,
}
