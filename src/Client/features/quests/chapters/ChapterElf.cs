/*
 * Fills the card of one chapter and offers its companion once the chapter is over. SetChapterVo
 * stores the chapter and whether it is open, then lets ReCheckIsGet set the parts that depend on
 * progress; that method can also be called alone when only progress has changed.
 */
namespace com.game.module.Chapters;

/// <summary>The card of a chapter's companion, an elf or a relic.</summary>
public sealed class ChapterElf
{
    private const uint Elf = 1, Relic = 2;

    private readonly SceneObject gameObject;
    private readonly ModelStage mode;
    private readonly Button btn_call;
    private readonly Label labCondition;

    /// <summary>
    /// Null until the first SetChapterVo, and ReCheckIsGet does nothing until then. The button
    /// reads it at the click, so its one handler serves whichever chapter the card shows.
    /// </summary>
    private SysChapterVo? dataVo;
    private bool isOpen;

    public ChapterElf(SceneObject card)
    {
        gameObject = card;
        mode = card.Get<ModelStage>("mode")!;
        btn_call = card.Get<Button>("btn_call")!;
        labCondition = card.Get<Label>("condition")!;
        btn_call.onClick = _ => TaskModel.Instance.GetTaskChapter(dataVo!.id);
    }

    public void SetChapterVo(SysChapterVo vo, bool isOpen)
    {
        // Compares with the previous chapter, so it must run before dataVo is replaced. At the
        // first call the old pair is null and the companion is drawn. The type counts too, since
        // elves and relics come from separate tables and may share a number.
        if ((vo.type, vo.elf) != (dataVo?.type, dataVo?.elf)) ShowCompanion(vo);
        dataVo = vo;
        this.isOpen = isOpen;
        labCondition.Text = vo.condition_desc;
        gameObject.Get<Label>("title")!.Text = vo.name;
        gameObject.Find("mask")!.SetActive(!isOpen);
        ReCheckIsGet();
    }

    public void ReCheckIsGet()
    {
        if (dataVo == null) return;
        // The two are never true together, because a waiting companion must be unclaimed. Waiting
        // shows the button, claimed shows "have", and neither, as in a closed chapter, shows the
        // condition.
        var isWaiting = isOpen && ChapterMode.IsCompanionWaiting(dataVo);
        var isClaimed = isOpen && ChapterMode.IsClaimed(dataVo.id);
        btn_call.SetActive(isWaiting);
        labCondition.Object.SetActive(!isWaiting && !isClaimed);
        gameObject.Find("have")!.SetActive(isClaimed);
        gameObject.Get<Label>("have/label")!.Text = dataVo.type == Relic
            ? Whereabouts("ChapterView.AmongRelics", UIGuideConst.UI_HALIDOM) : Whereabouts("ChapterView.AmongElves", UIGuideConst.UI_GUILD_ELF);
    }

    /// <summary>Where a companion has gone, and from which level on it can be met there.</summary>
    internal static string Whereabouts(string place, int gate) => OpenLevelLimitManager.CheckOpenState(gate, false)
        ? Word(place) : Word("ChapterView.From", Word(place), RoleRebornMode.GetRebornAndLv(OpenLevelLimitManager.GetOpenLevel(gate)));

    private void ShowCompanion(SysChapterVo vo)
    {
        // Number 0, another type or a missing row all reach the last arm, which leaves the name
        // empty and shows neither power nor model.
        var (name, attributes) = vo switch
        {
            { type: Elf, elf: not 0 } when BaseDataMgr.instance.GetDataById<SysElfVo>(vo.elf) is { } elf => (elf.name, elf.att),
            { type: Relic, elf: not 0 } when BaseDataMgr.instance.GetDataById<SysHolyVo>(vo.elf) is { } relic => (relic.name, relic.att),
            _ => ("", null),
        };
        gameObject.Find("none")!.SetActive(vo.elf == 0);
        gameObject.Find("zhanlisprite")!.SetActive(attributes != null);
        gameObject.Get<Label>("title1")!.Text = name;
        mode.Clear();
        if (attributes == null) return;
        gameObject.Get<Label>("zhanlisprite/zhanli")!.Text = $"{PowerOf(attributes)}";
        // Attributes exist only for an elf or a relic, so whatever is not an elf here is a relic.
        mode.Show(ready => vo.type == Elf ? Exhibits.Elf(vo.elf, ready) : Exhibits.Holy(vo.elf, ready));
    }

    /// <summary>
    /// Each pair is an attribute and its amount. Equal attributes are added up first, as
    /// ToDictionary throws on a repeated key: (1, 10), (1, 5), (2, 3) become 15 for 1 and 3 for 2.
    /// The result also depends on the player's own attack type and level.
    /// </summary>
    private static uint PowerOf(uint[][] pairs)
    {
        var sums = pairs.GroupBy(static pair => (PropertyConst)pair[0])
            .ToDictionary(static same => same.Key, static same => same.Sum(static pair => (int)pair[1]));
        return GoodsConst.CalcFightPoint(sums, VoUtils.getAttType(MeVo.instance), MeVo.instance.Level);
    }
}
