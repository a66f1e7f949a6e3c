using System.Collections;

namespace com.game.module.StarSoul;

/// <summary>Feeds spare souls to a place, whose level raises all that is set in it.</summary>
[InTemplate(SoulStarView.Template, "panel3")]
public sealed partial class SoulStarStren() : SoulPlaceTab(UIGuideConst.UI_SOUL_STREN)
{
    private const float BarStep = 0.02f;

    private static readonly string[] StarNames = ["SoulStarStren_200", "SoulStarStren_300", "SoulStarStren_400", "SoulStarStren_500", "SoulStarStren_600"],
        LevelNames = ["SoulStarStren_700", "SoulStarStren_800", "SoulStarStren_900", "SoulStarStren_1000", "SoulStarStren_1100"];

    [Child("work/lvl1")] private Label lvl1;
    [Child("work/money")] private Label money;
    [Child("work/progress")] private ProgressBar progress;
    [Child("work/progress2")] private ProgressBar projected;
    [Child("work/progress/value")] private Label experience;
    [Child("work/btn_oneKey")] private Button btn_oneKey;
    [Child("work/btn_tupo")] private Button btn_tupo;
    [Child("work/btn_starSelect")] private Button btn_starSelect;
    [Child("work/btn_levelSelect")] private Button btn_levelSelect;
    [Child] private SoulChoices colorView;

    /// <summary>The window's own list; none unless something has been chosen since the last refresh.</summary>
    private List<PGoods>? materials;

    /// <summary>Where the bar is on its way to.</summary>
    private float? toValue;

    /// <summary>Shows what they would bring, and tells whether that is beyond the last level.</summary>
    public bool updateMaterials(List<PGoods> goods)
    {
        materials = goods;
        var level = (int)curEquipPos!.starSoulLvl;
        var total = curEquipPos.starSoulExp + goods.Sum(static soul => (StarSoulFacts.RowOf(soul.goodsId)?.goods_price ?? 0) * soul.Soul.smeltLvl);
        money.Text = $"{goods.Sum(static soul => soul.Stars * SoulStarMode.SOUL_STAR_STREN_PRICE_RATE)}";
        projected.Value = ShowExperience(total);
        while (SoulStarMode.LevelRow(level) is { } row)
        {
            if (total < row.exp)
            {
                ShowGrade(level);
                return false;
            }
            total -= row.exp;
            level++;
        }
        return true;
    }

    protected override void Init()
    {
        base.Init();
        btn_oneKey.onClick = _ => parentView.onStrenSelectAll();
        btn_tupo.onClick = _ => onStren();
        colorView.DropFrom(btn_starSelect, StarNames, static () => Mode.StarStrenStarSelect, static stars => Mode.StarStrenStarSelect = stars);
        colorView.DropFrom(btn_levelSelect, LevelNames, static () => Mode.StarStrenLevelSelect, static level => Mode.StarStrenLevelSelect = level);
    }

    protected override void ShowPlace(PEquipPos place)
    {
        money.Text = "0";
        projected.Value = 0;
        lvl1.Text = $"Lv.{place.starSoulLvl}";
        btn_tupo.SetActive(RedDots.Node, SoulStarMode.CanPayStrengthening(place) && Mode.listCount >= SoulStarMode.GoodStock);
        var filled = ShowExperience(place.starSoulExp);
        progress.Value = materials == null ? filled : toValue ?? progress.Value;
        toValue = materials == null ? null : filled;
        materials = null;
        WhileOpen.Run(Tween());
    }

    /// <summary>Tells how much of the level that is. The last one takes nothing more.</summary>
    private float ShowExperience(long have)
    {
        var need = SoulStarMode.LevelRow(curEquipPos!.starSoulLvl)?.exp ?? 0;
        experience.Text = need == 0 ? "" : $"{have}/{need}";
        return need == 0 ? 1 : Math.Min(1, (float)have / need);
    }

    private void onStren()
    {
        if (materials is { Count: > 0 }) Control.requestStren(curEquipPos!.pos, materials.ConvertAll(static soul => soul.id));
        else MessageManager.Show(Word("SoulStarStren_100"));
    }

    /// <summary>For a new level the bar fills first, and starts again.</summary>
    private IEnumerator Tween()
    {
        if (toValue is not { } target) yield break;
        if (target < progress.Value)
        {
            yield return Rise(1);
            progress.Value = 0;
        }
        yield return Rise(target);
        toValue = null;
    }

    private IEnumerator Rise(float to)
    {
        while (progress.Value < to)
        {
            progress.Value = Math.Min(to, progress.Value + BarStep);
            yield return null;
        }
    }
}
