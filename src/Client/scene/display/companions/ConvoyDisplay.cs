using System.Collections;

namespace com.world.bases;

/// <summary>Someone whom a task sends along with the player.</summary>
public partial class ConvoyDisplay : ActionDisplay
{
    private GuardEffectControler? effectController;

    private ConvoyTaskVo? Task => Vo as ConvoyTaskVo;

    public static ConvoyDisplay CreateConvoy(ConvoyTaskVo vo)
    {
        if (vo.SysTaskConveyVo is { } row) DisplayCreater.DressMonster(vo, row.model, row.print);
        var display = new ConvoyDisplay();
        display.SetVo(vo);
        return display;
    }

    public void SetVo(DisplayVo vo)
    {
        SetVo(vo, true);
        if (Task?.SysTaskConveyVo is { } row) GoBase.Transform.LocalScale = new(row.model_ratio * 0.01f);
    }

    public override void AddScript(SceneObject go)
    {
        if (go.Get<ActionControler>() != null || GoCloth == null) return;
        var controler = Control(go.Add<ActionControler>());
        var ai = AddAi<ConvoyAiController>(controler);
        ai.SetMoveSpeed(Task?.SysTaskConveyVo?.speed ?? 0);
        (controler.BeAttackedController = go.GetOrAdd<BeAttackedControllerBase>()).meController = controler;
        effectController = GoCloth.GetOrAdd<GuardEffectControler>();
        setEffectVisible(true);
        TakeBox(touchable: false);
        controler.StartRoutine(CreateShowHeadInfo());
    }

    public IEnumerator CreateShowHeadInfo()
    {
        yield return Wait.Seconds(1);
        if (Controller != null) Controller.GoName = HudView.Instance?.AddItem(Vo?.Name ?? "", Controller.Transform, HudView.Type.Npc, 18);
    }

    public void DataUpdate(int code) { }

    public void setEffectVisible(bool value) => effectController?.SetVisible(value);
}
