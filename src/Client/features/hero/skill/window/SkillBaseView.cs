/*
 * Holds what the three pages have in common: the chosen row, the filling of the list and the
 * writing of the shared widgets. A refresh runs ResetView, which calls the page's ResetSkillList
 * and through it Fill; then a row is chosen by UpdateSelect, SelectFirstOr or a click. These lead
 * to OnSelectSkillHandler, which calls the page's UpdateSkillInfo, and that calls back into
 * ShowHeading, ShowCost, Compare or ShowValues. As the pages write to the same widgets, each
 * refresh must set again whatever another page may have changed.
 */
using System.Globalization;

namespace com.game.module.Skill;

/// <summary>A page of the skill window: it fills the list, and for the chosen row the two columns of values and the cost.</summary>
[InTemplate(SkillNewView.Template, "")]
public abstract partial class SkillBaseView : SimpleView
{
    protected const uint Devotion = 900013;
    /// <summary>
    /// Sideways place of the upgrade button: the normal page uses it negated, the refine page as it
    /// is.
    /// </summary>
    protected const float ButtonX = 143;

    [Child("btnGrid")] protected Grid btnGrid;
    [Child("btnGrid/btn_oneKeyupgrade")] protected Button btn_oneKeyUpGrade;
    [Child("btnGrid/btn_oneKeyupgrade/price")] protected Label priceOfAll;
    [Child("btnGrid/btn_upgrade")] protected Button btn_upgrade;
    [Child] protected SceneObject costBG;
    [Child("costBG/spr_icon")] protected ItemContainer spr_icon;
    [Child("costBG/btn_get")] private Button btn_get;
    [Child] protected Label lab_skillName;
    [Child] protected Label lab_skillDesc;
    [Child] protected Label lab_nextSkillDesc;
    [Child] protected Label lab_needLvl;
    [Child] protected SceneObject guildvalue;
    [Child("guildvalue/guilditem")] protected ItemContainer guilditem;
    [Child("guildvalue/labelvalue")] protected Label labelvalue;
    [Child("rightBG/panel/gr_skillList")] protected RowList gr_skillList;
    [Child] private RowList gr_currAttr;
    [Child] private RowList gr_nextAttr;
    [Child] private SceneObject spr_arrow;
    [Child("portrait")] private Sprite portrait;

    public abstract SkillViewType skillViewType { get; }

    public SkillViewListItem? selectItemView { get; private set; }

    /// <summary>
    /// Reads the dots on the rows, not the rules, so it is only as fresh as the last Fill.
    /// </summary>
    public bool CanUpgrade => Rows.Any(static row => row.CanUpGrade);

    internal IEnumerable<SkillViewListItem> Rows => Enumerable.Range(0, gr_skillList.Count).Select(index => (SkillViewListItem)gr_skillList[index]);

    protected override ViewLayer layerType => ViewLayer.MiddleLayer;

    private bool IsPet => skillViewType == SkillViewType.Pet;

    public abstract void ResetSkillList();

    public abstract void UpdateSkillInfo(object? skillObj);

    public abstract void OnUpgradeClick();

    public void ResetView()
    {
        // Hidden before ResetSkillList, which shows again what its own page needs: the normal page
        // its second button and price, the refine page its devotion. The other way round these
        // would vanish.
        guildvalue.SetActive(false);
        btn_oneKeyUpGrade.label!.Text = Word(IsPet ? "SkillBaseView_100" : "SkillBaseView_200");
        btn_oneKeyUpGrade.SetActive(false);
        priceOfAll.Text = "";
        ResetSkillList();
        // A list that shrank from five rows to three drops a choice at index 4 but keeps one at
        // index 2. With no choice the comparison is false.
        if (selectItemView?.Index >= gr_skillList.Count) Deselect();
    }

    public void UpdateSelect()
    {
        // Goes through the whole selection again, because a refill may have put new data into the
        // same row.
        if (selectItemView != null) OnSelectSkillHandler(selectItemView);
    }

    public virtual void OnSelectSkillHandler(SkillViewListItem item)
    {
        Deselect();
        (selectItemView = item).SetHighLightState(true);
        portrait.SpriteName = item.IconName;
        // Shown first, since UpdateSkillInfo may hide them again: Compare hides the cost at the
        // last level, the pet page hides the columns. This also undoes ShowNoSkill.
        ShowValues(true);
        costBG.SetActive(true);
        btn_upgrade.SetActive(true);
        UpdateSkillInfo(item.skillVO);
    }

    public void btnStateUpdate()
    {
        // No choice counts as locked. The lock is read from the row's widget, so the row must be
        // filled before this runs.
        var isLocked = selectItemView?.IsLock ?? true;
        btn_upgrade.label!.Text = Word(!isLocked ? "SkillBaseView_500" : IsPet ? "SkillBaseView_400" : "SkillBaseView_300");
        if (IsPet) btn_oneKeyUpGrade.SetActive(!isLocked);
        btn_oneKeyUpGrade.isEnabled = btn_upgrade.isEnabled = !isLocked;
    }

    public void RefinePointUpdate()
    {
        // Does nothing unless a refinement is chosen. Having exactly the needed devotion is
        // enough.
        if (selectItemView?.skillVO is SysSkillRefineVo skill) ShowCost(Devotion, skill.refine_point, GuildMode.Instance.Devotion >= skill.refine_point);
    }

    internal void Deselect()
    {
        selectItemView?.SetHighLightState(false);
        selectItemView = null;
    }

    internal void SelectFirstOr(uint skillId)
    {
        // An id that no row has, such as 0 when none was asked for, falls back to the first row.
        if ((Rows.FirstOrDefault(row => row.SkillId == skillId) ?? Rows.FirstOrDefault()) is { } first) OnSelectSkillHandler(first);
        else ShowNoSkill();
        gr_skillList.ScrollToStartIfNew();
    }

    /// <summary>Or the skill of the page before would stay on show.</summary>
    private void ShowNoSkill()
    {
        ShowValues(false);
        portrait.SpriteName = "";
        lab_skillName.Text = Word("SkillNewView.NoSkill");
        lab_skillDesc.Text = "";
        lab_nextSkillDesc.Text = Word("SkillNewView.NoValues");
        costBG.SetActive(false);
        lab_needLvl.Object.SetActive(false);
        btn_upgrade.SetActive(false);
    }

    protected void Fill<T>(IEnumerable<T> entries, Action<SkillViewListItem, T> fill) => gr_skillList.Show(entries, (SkillViewListItem row, T entry) =>
    {
        // Fills before the click is wired. The handler holds the row and not the entry, so a click
        // shows whatever the row carries by then.
        fill(row, entry);
        row.OnClick(() => OnSelectSkillHandler(row));
    });

    /// <summary>A pet's skill has a second description in their place.</summary>
    protected void ShowValues(bool areShown)
    {
        // The second description is on show exactly when the arrow and the columns are not.
        foreach (var part in (SceneObject[])[spr_arrow, gr_currAttr.Object, gr_nextAttr.Object]) part.SetActive(areShown);
        lab_nextSkillDesc.Object.SetActive(!areShown);
    }

    protected void ShowHeading(int level, string name, string desc)
    {
        lab_skillName.Text = $"Lv.{level} {name}";
        lab_skillDesc.Text = desc;
    }

    /// <param name="next">The next level's lines, or at the last level only the words that say so.</param>
    /// <param name="needed">The caption and the level that the next one needs; none at the last.</param>
    protected void Compare(IEnumerable<string> now, IEnumerable<string> next, (string Key, int Level)? needed)
    {
        gr_currAttr.Show(now, static (row, line) => row.Text("", line));
        gr_nextAttr.Show(next, static (row, line) => row.Text("", line));
        // A null needed marks the last level, where there is nothing to compare with or to pay
        // for.
        spr_arrow.SetActive(needed != null);
        costBG.SetActive(needed != null);
        lab_needLvl.Object.SetActive(needed != null);
        // This pattern matches only when needed has a value, so it doubles as the null check. A
        // player of level 29 sees a needed level of 30 in red, at 30 it is plain.
        if (needed is var (key, level))
        {
            var words = VoUtils.GetLevelString((uint)level, false).First;
            lab_needLvl.Text = Line(key, MeVo.instance.Level < level ? $"[ff0000]{words}[-]" : words);
        }
        btnStateUpdate();
    }

    /// <summary>The plus beside it tells where more is to be had.</summary>
    protected void ShowCost(uint goodsId, uint count, bool isEnough)
    {
        spr_icon.Show(goodsId, count);
        // The button appears only if the player is short and a SysGuideProduct row exists for
        // these goods. Its handler is replaced on each call, so it opens the goods shown last.
        btn_get.SetActive(!isEnough && BaseDataMgr.instance.Find<SysGuideProduct>(goodsId) != null);
        btn_get.onClick = _ => GoodsGuideToGetView.Instance.OpenTheView(goodsId);
        spr_icon.labelNumber.Color = isEnough ? Color.White : ColorConst.RED_COLOR;
    }

    protected static string Line(string key, object value) => Captioned(Word(key), value);

    protected static string Captioned(string caption, object value) => $"[9D7354]{caption}：[-][5b3818]{value}[-]";

    /// <summary>
    /// Values come in hundredths of a percent: 1250 gives 12.5%. Dividing as decimal keeps the
    /// fraction, and the invariant culture keeps the point on any system language.
    /// </summary>
    protected static string Percent(long hundredths) => (hundredths / 100m).ToString(CultureInfo.InvariantCulture) + "%";
}
