using com.game.module.Love;

namespace com.world.bases;

// The name with its badges, and the lines below it. The plate hangs on the controller; what it shows is looked up there when it is needed.
public partial class PlayerDisplay
{
    private const int
        FirstLine = -20,
        LineHeight = 20,
        BesideName = -6,
        MedalBesideVip = -26,
        ScoreSize = 16;

    private Label? GoScore, GoAtips, GoLoveName, GoGuildName;
    private Sprite? GoVip, GoMedal;

    private SceneObject? Plate => Controller?.GoName is { IsDestroyed: false } plate ? plate : null;

    /// <summary>Where titles and talk hang; nothing before the model is there.</summary>
    public virtual SceneObject? InitNameObj()
    {
        if (GoCloth is not { IsDestroyed: false } body || BoxCollider is not { IsDestroyed: false } box) return null;
        var top = box.Size.Y * body.Transform.LocalScale.Y + body.Transform.LocalPosition.Y;
        PointAt("pivot", top + 0.3f);
        return PointAt("name", top);
    }

    public void ResetName(string newName)
    {
        if (Plate is not { } plate) return;
        var label = plate.Get<Label>("obj/Panel/label");
        label?.Text = newName;
        plate.Get<Label>("obj/namepos")?.Text = newName;
        if (playerVo is { nameColorChange: not 0 } player) LabelColorAutoChangeUtils.Instance.Add(label, player.Id, player.nameColorChange, player.Name ?? "");
        ChangeMedalPosition();
    }

    // ---- badges ------------------------------------------------------------------------------------------------------

    public virtual void SetMedal(uint medalID)
    {
        if (Find(ref GoMedal, "obj/xunZhang") is { } badge)
        {
            var medal = BaseDataMgr.instance.GetDataById<SysMedal>(medalID);
            badge.Object.SetActive(medal != null);
            badge.SpriteName = medal?.mini_icon ?? "";
            badge.MakePixelPerfect();
            ChangeMedalPosition();
        }
        Find(ref GoAtips, "obj/atips")?.Object.SetActive(false);
    }

    /// <summary>The VIP badge stands beside the name, and the medal beside both.</summary>
    public void ChangeMedalPosition()
    {
        if (Plate?.Get<Label>("obj/namepos") is not { } name) return;
        var start = -name.PrintedSize.X / 2;
        var isBesideVip = GoVip is { IsDestroyed: false, Object.ActiveSelf: true };
        PutBeside(GoVip, start + BesideName);
        PutBeside(GoMedal, start + (isBesideVip ? MedalBesideVip : BesideName));
    }

    private static void PutBeside(Sprite? badge, float end)
    {
        if (badge.Exists) badge.Transform.LocalPosition = new(end - badge.Width * badge.Transform.LocalScale.X / 2, 0, 0);
    }

    public virtual void SetVip(byte vip)
    {
        if (Find(ref GoVip, "obj/vip") is not { } badge) return;
        var isShown = vip != 0 && GameConfig.FuncMode != FUNCTION_MODE.TW_CHECK;
        badge.Object.SetActive(isShown);
        if (GameConfig.FuncMode == FUNCTION_MODE.TW_CHECK) return;
        badge.SpriteName = UIUtils.GetVipSpriteName(vip) ?? "";
        ChangeMedalPosition();
    }

    public virtual void SetHook(bool on) => Plate?.Find("obj/hook")?.SetActive(on);

    /// <summary>Achievements are not told over the head.</summary>
    public virtual void SetAtips(byte achieveLvl) { }

    // ---- lines -------------------------------------------------------------------------------------------------------

    /// <summary>Lines without a text leave no gap.</summary>
    public void ChangeObjNamePosition()
    {
        var y = FirstLine;
        foreach (var line in (Label?[])[GoAtips, GoGuildName, GoLoveName])
        {
            if (line is not { IsDestroyed: false, Object.ActiveSelf: true, Text.Length: > 0 }) continue;
            line.Transform.LocalPosition = new(0, y, 0);
            y -= LineHeight;
        }
    }

    public virtual void SetLoveName(string? name)
    {
        if (Find(ref GoLoveName, "obj/loveName") is not { } line) return;
        var map = MapParser.Instance;
        if (map.IsLuanDou || map.IsKingWarFinals || map.IsGuildPreBattleMap || map.IsGuildPromotionMap || map.IsSiege)
        {
            line.Object.SetActive(false);
            return;
        }
        line.Object.SetActive(true);
        line.Color = ColorConst.Love_PINK;
        line.Text = string.IsNullOrEmpty(name) || playerVo is not { } player ? ""
            : string.Format(LanguageManager.GetWord("PlayerDisplay_200"), name, LoveMode.Instance.GetLoveCallName(player.loveState));
        ChangeObjNamePosition();
    }

    public virtual void SetScore(uint score)
    {
        if (GoScore == null && Find(ref GoScore, "score") is { } found)
        {
            found.FontSize = ScoreSize;
            var follower = found.Object.GetOrAdd<UIFollowTarget>();
            follower.target = GoBase.Find("name")?.Transform;
            follower.handler = static placed => placed.Enabled = false; // it is placed once, each time it is switched on
        }
        if (GoScore is not { IsDestroyed: false }) return;
        var isShown = MapParser.Instance.IsGuildPromotionMap;
        GoScore.Enabled = isShown; // not its object: that comes and goes with the whole plate
        if (!isShown) return;
        GoScore.Text = LanguageManager.GetWord("PlayerDisplay_300") + score;
        GoScore.Get<UIFollowTarget>()?.Enabled = true;
    }

    /// <summary>A part of the plate. A new plate brings new parts.</summary>
    private T? Find<T>(ref T? known, string path) where T : Component => known.Exists ? known : known = Plate?.Get<T>(path);
}
