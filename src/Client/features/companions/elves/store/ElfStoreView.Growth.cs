using System.Numerics;

namespace com.game.module.Elf;

// The three small pages below the model, and the first two of them: levels and stars.
public sealed partial class ElfStoreView
{
    private const uint Food = GoodsConst.ELF_GOODS_LVLUP;
    private static readonly (Vector3 Stand, Vector3 Ground) AbovePages = (new(56, -80, 0), new(56, -60, 0)), AmongSouls = (new(56, -140, 0), new(56, -110, 0));

    [Child("body/function/tog_lvl")] private Toggle tog_lvl;
    [Child("body/function/tog_star")] private Toggle tog_star;
    [Child("body/function/tog_fulin")] private Toggle tog_fulin;
    [Child("body/modecontrol")] private SceneObject m_ModelContainer;
    [Child("body/modebg")] private SceneObject ModelContainerBg;
    [Child("body/lvl")] private SceneObject lvl;
    [Child("body/lvl/lab_lvl")] private Label lab_lvl;
    [Child("body/lvl/arr")] private Label lab_arr;
    [Child("body/lvl/sli_lvl")] private ProgressBar sli_lvl;
    [Child("body/lvl/sli_lvl/lab_num")] private Label lab_InfoAttrSliLvl;
    [Child("body/lvl/material")] private Label upLvlMaterial;
    [Child("body/lvl/full")] private SceneObject FullLvl;
    [Child("body/lvl/btn_lvl")] private Button btn_InfoUpLvl;
    [Child("body/lvl/btn_audoLvl")] private Button btn_AutoUpLvl;
    [Child("body/lvl/btn_cancelUpLvl")] private Button btn_cancelUpLvl;
    [Child("body/lvl/btn_meal")] private Button btn_meal;
    [Child("body/star")] private SceneObject star;
    [Child("body/star/arr")] private Label lab_upStarArr;
    [Child("body/star/material")] private Label upStarMaterial;
    [Child("body/star/full")] private SceneObject FullStar;
    [Child("body/star/btn_star")] private Button btn_InfoUpStar;

    private Toggle m_toggle = null!;

    /// <summary>The elf is fed one item for each reply.</summary>
    public bool atuojj { get; private set; }

    public static string GetAttrName(SysElfVo vo, int attr) => ColorConst.Color4Text(VoUtils.GetRoleAttr(attr));

    /// <param name="obj">The button; none when the run goes on by itself.</param>
    public void OnATJJClick(SceneObject? obj)
    {
        if (Chosen is not { } elf || obj != null && !Has(Food, 1)) return;
        atuojj = Mode.ElfUpLvlTips(elf);
        if (atuojj) FeedOnce(elf);
        if (elf.lvl >= ElfMode.LevelCap(elf)) MessageManager.Show(Word("ElfStoreView_800"));
        ShowLevelButtons(elf);
    }

    public void OnStopClick(SceneObject? obj = null)
    {
        atuojj = false;
        if (gameObject != null && Chosen is { } elf) ShowLevelButtons(elf);
    }

    public void Updatehhhd()
    {
        Light(tog_lvl, btn_InfoUpLvl, Mode.ElfUpLvlTips(Chosen));
        Light(tog_star, btn_InfoUpStar, Mode.ElfUpStarTips(Chosen));
        Light(tog_fulin, btn_Infofulin, Mode.ElfFuLinTips(Chosen));

        static void Light(Toggle tab, Button button, bool isLit)
        {
            tab.SetActive("tips", isLit);
            button.SetActive("hhhd", isLit);
        }
    }

    private void InitGrowth()
    {
        m_toggle = tog_lvl;
        foreach (var tab in (Toggle[])[tog_lvl, tog_star, tog_fulin])
            tab.OnChange.Add(() =>
            {
                if (tab.Value && tab != m_toggle) ShowPage(tab);
            });
        btn_InfoUpLvl.onClick = _ => LevelUp();
        btn_AutoUpLvl.onClick = OnATJJClick;
        btn_cancelUpLvl.onClick = OnStopClick;
        btn_meal.onClick = _ => ElfUpLvlTips.Instance.OpenView(m_CurSelectID);
        btn_InfoUpStar.onClick = _ => StarUp();
    }

    /// <summary>The soul slots stand around the model, which steps down between them.</summary>
    private void ShowPage(Toggle tab)
    {
        m_toggle = tab;
        tab.Value = true;
        foreach (var (itsTab, page) in (ReadOnlySpan<(Toggle, SceneObject)>)[(tog_lvl, lvl), (tog_star, star), (tog_fulin, fulin)])
            page.SetActive(itsTab == tab && Chosen != null);
        (m_ModelContainer.Transform.LocalPosition, ModelContainerBg.Transform.LocalPosition) = tab == tog_fulin ? AmongSouls : AbovePages;
        lab_power.Object.SetActive(tab != tog_fulin);
    }

    private void ShowLevel(PElf elf)
    {
        atuojj &= elf.lvl < ElfMode.LevelCap(elf);
        ShowLevelButtons(elf);
        lab_lvl.Text = $"[ff001e]{elf.lvl}[9d7354]/{ElfMode.LevelCap(elf)}";
        lab_arr.Text = ElfMode.ClaceElfBaseProperty(elf).Select(static gain => $"[9D7354]{VoUtils.GetRoleAttr((int)gain.Key)}: [-][5B3818]{gain.Value}[-]")
            .LastOrDefault("");
        if (BaseDataMgr.instance.GetDataById<SysElfExpVo>(elf.lvl) is { exp: var need })
        {
            sli_lvl.Value = (float)elf.exp / need;
            lab_InfoAttrSliLvl.Text = $"{elf.exp}/{need}";
        }
        ShowMaterial(upLvlMaterial, Food, $"{Holdings.Count(Food)}");
    }

    private void ShowLevelButtons(PElf elf)
    {
        var canGrow = elf.lvl < ElfMode.LevelCap(elf);
        FullLvl.SetActive(!canGrow);
        btn_InfoUpLvl.SetActive(canGrow);
        btn_meal.SetActive(canGrow);
        btn_AutoUpLvl.SetActive(canGrow && !atuojj);
        btn_cancelUpLvl.SetActive(canGrow && atuojj);
    }

    private void ShowStar(PElf elf, SysElfVo kind)
    {
        var canRise = elf.star < ElfMode.TopStar;
        FullStar.SetActive(!canRise);
        foreach (var part in (ReadOnlySpan<Component>)[btn_InfoUpStar, upStarMaterial, lab_upStarArr]) part.Object.SetActive(canRise);
        if (ElfMode.NextStarCost(elf) is not var (_, need)) return;
        var next = kind.star.Take(elf.star - (int)kind.initial + 1).SelectMany(static pairs => pairs).LastOrDefault();
        lab_upStarArr.Text = next is [var attribute, var value, ..] ? $"{VoUtils.GetRoleAttr((int)attribute)}: {value}" : "";
        var item = ElfMode.ElfTypeIDByType(kind.type);
        var have = Holdings.Count(item);
        ShowMaterial(upStarMaterial, item, $"{(have < need ? "[FF001E]" : "[5b3818]")}{have}/{need}[-]");
    }

    private static void ShowMaterial(Label count, uint item, string text)
    {
        count.Text = text;
        if (BaseDataMgr.instance.getGoodsVo(item) is { } row) count.Object.Get<Sprite>("Sprite")!.SetItemIcon(row.icon);
    }

    private void LevelUp()
    {
        if (Chosen is not { } elf) return;
        if (elf.lvl >= ElfMode.LevelCap(elf)) MessageManager.Show(Word("ElfStoreView_500"));
        else if (Has(Food, 1)) FeedOnce(elf);
    }

    private static void FeedOnce(PElf elf) => Control.Send_110_3(elf.id, ElfControl.Pairs((Food, 1u)));

    private void StarUp()
    {
        if (Chosen is not { } elf) return;
        if (ElfMode.NextStarCost(elf) is not var (item, need)) MessageManager.Show(Word("ElfStoreView_400"));
        else if (Has(item, need)) Control.Send_110_5(elf.id);
    }
}
