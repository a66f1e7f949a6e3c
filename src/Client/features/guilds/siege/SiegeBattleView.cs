using System.Numerics;

namespace com.game.module.Siege;

/// <summary>For those who defend or storm: their kills and falls, and the ways to the flag and into the keep.</summary>
[InBattle(BattleNode.Siege), InTemplate(BattleView.Template, "BattleView/Siege")]
public sealed partial class SiegeBattleView : FoldingPanel<SiegeBattleView>
{
    private const float BeforeFighting = 0.5f;

    [Child("container/1/kill")] private Label kill;
    [Child("container/1/die")] private Label die;
    [Child("container/1/btn_qizi")] private Button btn_qizi;
    [Child("container/1/btn_city")] private Button btn_city;

    protected override bool IsItsMap => MapParser.Instance.IsSiege && Mode.status != SiegeMode.Onlookers;
    protected override (string Card, string Arrow) Fold => ("container", "btnLeft");

    private static SiegeMode Mode => SiegeMode.Instance;

    /// <summary>For scripts: lets a figure swell for a moment.</summary>
    public static void PlayTween(SceneObject go)
    {
        go.Transform.LocalScale = Vector3.One;
        Tweens.Scale(go, new(1.5f, 1.5f, 0), 0.2f).Then(() => Tweens.Scale(go, Vector3.One, 0).After(0.1f));
    }

    public override bool TryOpen(BattleView battle)
    {
        var isItsMap = base.TryOpen(battle);
        if (isItsMap) MainTopRightView.Instance.SetShowExit(true);
        return isItsMap;
    }

    protected override void Init()
    {
        base.Init();
        btn_qizi.onClick = _ =>
            AutoRoad.moveTo(new RunPathVo(Mode.flagMap, Mode.flagX, Mode.flagY, "", RunPathVo.TYPE_T), _ => WhileOpen.After(BeforeFighting, Fight));
        btn_city.onClick = static _ =>
        {
            if (MeVo.instance.mapId == MapTypeConst.SIEGE_KING) MessageManager.Show(Word("SiegeBattleView_100"));
            else MapMode.Instance.SetOut(MapTypeConst.SIEGE_KING);
        };
    }

    protected override void HandleAfterOpenView() => btn_qizi.label!.Text = Word(Mode.status == SiegeMode.Defenders ? "SiegeBattleView_200" : "SiegeBattleView_300");

    private static void Fight()
    {
        var ai = AppMap.Instance.me?.Controller?.AiController;
        ai?.SetTaskMonster(null);
        ai?.SetHalfAi(true);
    }

    protected override void Fill()
    {
        kill.Text = $"{Mode.killNum}";
        die.Text = $"{Mode.DeadNum}";
    }
}
