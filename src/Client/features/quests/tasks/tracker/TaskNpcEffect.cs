namespace com.game.module.Tasks;

/// <summary>The mark above the head of an NPC who has a task to give or to take.</summary>
public sealed partial class TaskNpcEffect : Component
{
    private const float AboveTheHead = 0.5f;

    private SceneObject? effect;

    public BaseDisplay? Display { get; set; }

    /// <summary>0 shows none. An NPC whose body has not come cannot be measured, and stays as it is.</summary>
    public int EffectId
    {
        get;
        set
        {
            if (value == field || Object.GetBelow<BoxCollider>() is not { } body) return;
            field = value;
            ClearMark();
            if (value < 1) return;
            var height = (body.Center.Y + body.Size.Y / 2) * (Display?.GoCloth?.Transform.LocalScale.Y ?? 1) + AboveTheHead;
            EffectMgr.Instance.CreateMainFollowEffect($"{value}", Object, new(0, height, 0), createdCallBack: EffectCreateCallback, rotationForMain: true);
        }
    }

    public void EffectCreateCallback(SceneObject? effectObj)
    {
        ClearMark();
        effect = effectObj;
        if (IsDestroyed || EffectId < 1) ClearMark(); // it has come too late
    }

    protected override void OnDestroy() => ClearMark();

    private void ClearMark()
    {
        if (effect.Exists) effect.Get<EffectControler>()?.Clear(true);
        effect = null;
    }
}
