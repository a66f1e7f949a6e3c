namespace com.game.module.Rebirth;

/// <summary>Rebirth, and how panels write a level that counts on across lives.</summary>
public sealed partial class RoleRebornControl : BaseControl<RoleRebornControl>
{
    /// <summary>Writes the finished lives, if there are any, and the level in this one.</summary>
    public static void setLvlView(int lvl, Label txtreborn, Label txtlvl)
    {
        txtreborn.Text = RoleRebornMode.IsReborn(lvl) ? $"{RoleRebornMode.GetReborn(lvl)}" : "";
        txtlvl.Text = $"{RoleRebornMode.GetLv(lvl)}";
    }

    /// <summary>Into the labels "lv" of two objects, the first of which is shown only after a life.</summary>
    public static void setLvView(int lv, SceneObject reborn, SceneObject noReborn, string color)
    {
        reborn.SetActive(RoleRebornMode.IsReborn(lv));
        setLvlView(lv, reborn.Get<Label>("lv")!, noReborn.Get<Label>("lv")!);
    }

    public static void setLvView(int lv, SceneObject parent, string color) => setLvView(lv, parent.Find("reborn")!, parent.Find("noReborn")!, color);

    /// <summary>The server judges level, gold and power.</summary>
    public void Reborn() => SendOnce(Module_3.write_3_54());

    private void Fun_3_54(INetData data)
    {
        var reply = data.Read<RoleRebirthMsg_3_54>();
        if (Refused(reply.code)) return;
        EffectMgr.Instance.CreateUIEffect(UrlUtils.GetMainEffectUrl(EffectId.ROLE_REBORN), default, isAbsUrl: true, createdCallBack: static effect =>
        {
            effect?.Transform.LocalPosition = new(0, 0, 60);
            effect?.SetLayer(Layers.TopUI);
        });
        MeVo.instance.RebirthLevel = reply.rebirthLvl;
        RoleRebornMode.Instance.DataUpdateWithParam(RoleRebornMode.UPDATE_REBORN, reply);
    }
}

internal sealed class RebirthButton() : FeatureButton(BarButton.btn_roleReborn)
{
    protected override bool IsWanted => RoleRebornMode.Instance.ShowTips;

    [At(MainDot.Rebirth)]
    private static bool HasNews() => RoleRebornMode.Instance.ShowReborenTips;
}
