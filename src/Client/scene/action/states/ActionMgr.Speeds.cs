namespace com.world.bases;

// How fast the clips play, and how long they are.
public partial class ActionMgr
{
    private float _speed = 1;

    /// <summary>How fast the body flinches; the other clips keep their pace.</summary>
    public float speed
    {
        get => _speed;
        set
        {
            if (_speed == value) return;
            _speed = value;
            SetActionSpeed(ActionState.NAME_HURT1, value);
        }
    }

    /// <summary>How fast the body does everything.</summary>
    public float speedAll
    {
        set
        {
            if (_speed == value) return;
            _speed = value;
            foreach (var clip in animation?.States ?? []) clip.Speed = value;
        }
    }

    /// <summary>The speed of the model's clip of exactly that name.</summary>
    public void SetActionSpeed(string name, float value) => animation?[name]?.Speed = value;

    /// <summary>Seconds into the present clip.</summary>
    public float CurrAnimationTime() => Played(CurClipName)?.Time ?? 0;

    public float CurrAnimationLength() => getAnimationLength(CurClipName);

    /// <summary>Seconds; 0 for a clip that the model lacks.</summary>
    public float getAnimationLength(string? ClipName) => Played(ClipName)?.Length ?? 0;

    /// <summary>Seconds; 1 for a state that no clip shows.</summary>
    public virtual float getAnimationLength(int state) => ActionState.ClipOf(state) is { } clip ? getAnimationLength(clip) : 1;

    public bool HasAnimation(string clipName) => animation?.Has(clipName) == true;

    public bool HasAnimation(int state) => animation?.Clips.Exists(clip => ClipState.TryGetValue(clip.Name, out var shown) && shown == state) == true;

    /// <summary>Whether the body moves while nobody sees it. The newly born and the dying do.</summary>
    public void SetCullingType(CullingMode type) => animation?.Culling = type;

    private ClipState? Played(string? clip) => string.IsNullOrEmpty(clip) ? null : animation?[VariantOf(clip)];
}
