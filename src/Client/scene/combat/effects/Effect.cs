using System.Numerics;

namespace com.world.bases;

/// <summary>An order for a visual effect.</summary>
public partial class Effect
{
    /// <summary>The bundle of its template.</summary>
    public string URL = "";

    /// <summary>Where it begins, and how far from there.</summary>
    public Vector3 BasePosition, Offset;

    /// <summary>Whom it follows.</summary>
    public SceneObject? Target;

    public bool AutoDestroy, NeedCache;

    /// <summary>It faces the camera instead of turning with its target.</summary>
    public bool NeedRotationForMain;

    /// <summary>Seconds to wait before it begins, and to last; 0 lasts as long as the template does.</summary>
    public float DelayTime, LastTime;

    public SkillController? SkillController;

    /// <summary>Called once with the effect's object, or with nothing when it could not be made; and when it has ended.</summary>
    public Action<SceneObject?>? CreatedCallback;
    public Action? PlayedCallback;
}
