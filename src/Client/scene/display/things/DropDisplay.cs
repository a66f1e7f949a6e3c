/*
 * Gives a thing on the ground its controller, its clips and an untouchable box, and, unless
 * cannotAutoPick is set, a shine that follows it. The effect arrives later through a callback, so
 * TakeShine and Dispose both end it by way of EndShine.
 */
namespace com.world.bases;

/// <summary>Something that lies on the ground to be picked up.</summary>
public partial class DropDisplay : PlayerDisplay
{
    private const string Shine = "20031";

    private EffectControler? _dropThingEffect;

    public override void AddScript(SceneObject go)
    {
        if (go.Get<BaseControler>() != null) return;
        var controler = Control(go.Add<BaseControler>());
        HearClips(controler);
        TakeBox(touchable: false);
        if (cannotAutoPick) return;
        EffectMgr.Instance.CreateMainFollowEffect(Shine, GoBase, playedCallBack: () => _dropThingEffect = null, createdCallBack: TakeShine, rotationForMain: true);
    }

    private void TakeShine(SceneObject? effect)
    {
        _dropThingEffect = effect?.Get<EffectControler>();
        if (_dropThingEffect == null) return;
        // The drop may have gone while its effect was being created; the effect is then cleared on
        // arrival instead of being left behind.
        if (GoBase.Exists) _dropThingEffect.Effect?.SkillController = AppMap.Instance.me?.Controller?.SkillController;
        else EndShine();
    }

    private void EndShine()
    {
        if (_dropThingEffect.Exists) _dropThingEffect.Clear(true);
        _dropThingEffect = null;
    }

    public override void Dispose()
    {
        EndShine();
        base.Dispose();
    }
}
