namespace com.game.module.Elf;

/// <summary>The team of six. Every change goes out as the whole new team, and is drawn when the server has told it back.</summary>
[InTemplate(ElfView.Template, "group")]
public sealed partial class ElfGroupView : ElfPanel<ElfGroupView>
{
    private const float ClickGap = 0.2f;

    [Child] private Button rule;
    [Child] private SceneObject tog, storelist, first;
    [Child("first/btn_leader")] private Button btn_leader;
    [Child("groups/btn_groups")] private Button btn_groups;
    [Child("groups/btn_members")] private Button btn_members;
    [Child("groups/btn_book")] private Button btn_book;
    [Child("groups/item{0}", ElfMode.ELF_GROUP_SIZE)] private SceneObject[] slotNodes;

    private QualityTabs qualities = null!;
    private ElfItem[] m_Elfs = [];
    private double timer = double.MinValue;

    public ElfStoreScroll m_Scroll { get; } = new();

    /// <summary>The team as this page knows it, the leader first.</summary>
    public ElfChoice m_SelectList { get; } = new(ElfMode.ELF_GROUP_SIZE);

    /// <summary>A change made before the team has arrived would send it away.</summary>
    private bool TakesClicks => Mode.m_elfList != null && Clock.Time - timer >= ClickGap;

    public void InitPage() => UpdateInfo();

    public void UpdateInfo()
    {
        m_Scroll.SetSelect(m_SelectList);
        m_Scroll.Show(Mode.MembersFirst(ElfMode.BestFirst(Mode.OfQuality(qualities.Quality))), toStart: false);
        m_Scroll.DragFrom(ElfStoreScroll.Scrolling);
    }

    public void OnItemClick(ElfItem sel)
    {
        if (TakesClicks && sel.m_ElfVo is { state: ElfMode.Free } elf && m_SelectList.Take(elf.id)) SendChange();
    }

    public void OnItemArrayClick(SceneObject slot)
    {
        if (TakesClicks && m_Elfs[Array.IndexOf(slotNodes, slot)].m_ElfVo is { } elf && m_SelectList.Remove(elf.id)) SendChange();
    }

    /// <summary>The best six of those in the list.</summary>
    public void OnGroupClick(SceneObject button)
    {
        var best = ElfMode.BestFirst(m_Scroll.m_InfoList).Where(static elf => elf.state != ElfMode.Attached).Select(static elf => elf.id).ToList();
        if (best is [])
        {
            MessageManager.Show(Word("Elf.None"));
            return;
        }
        m_SelectList.Become(best);
        SendTeam();
    }

    protected override void Init()
    {
        rule.onClick = ShowRules;
        btn_groups.onClick = OnGroupClick;
        btn_leader.onClick = _ => Choose(ElfMode.Leader);
        btn_members.onClick = _ => Choose(ElfMode.Leader + 1);
        btn_book.onClick = _ => ElfView.Instance.ShowBook();
        qualities = new(tog, ShowFromTheTop);
        m_Elfs = ElfItem.On(slotNodes);
        leader = new(first);
        m_Scroll.gameobject = storelist;
        m_Scroll.OnClickElf = OnItemClick;
        foreach (var slot in m_Elfs)
        {
            slot.Hold(null);
            slot.m_button.onClick = OnItemArrayClick;
        }
        btn_change.onClick = skillIcon.Object.GetOrAdd<UIWidgetContainer>().onClick =
            _ => ElfUpgradeView.Instance.OpenView(ElfUpgradeView.EELF_UPGRADE_TYPE.Skill);
    }

    protected override void AskServer()
    {
        Control.Send_110_1();
        Control.Send_110_18();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, ShowTeam, ElfMode.UPDATE_ELF_ELFLIST, ElfMode.UPDATE_ELF_ACTICE);
        WhileOpen.Listen(Mode, UpdateSkill, ElfMode.UPDATE_ELF_EARN_SkillList, ElfMode.UPDATE_ELF_EARN_SkillOn);
        WhileOpen.Listen(GoodsMode.Instance, UpdateInfo, GoodsMode.UPDATE_GOODS);
        Mode.m_elfList = null; // until the answer has come
        UpdateSkill();
        qualities.Reset();
        ShowFromTheTop();
    }

    private void ShowTeam()
    {
        UpdateInfo();
        UpdateElfList();
    }

    private void ShowFromTheTop()
    {
        m_Scroll.SetInfo([], null, isScroll: true, page: true);
        InitPage();
        m_Scroll.Scroll(0);
    }

    private static void Choose(uint pos)
    {
        if (Mode.m_elfList != null) ElfActiveView.Instance.OpenView(pos);
    }

    private void SendChange()
    {
        timer = Clock.Time;
        SendTeam();
    }

    private void SendTeam() => Control.Send_110_13(ElfControl.Placed(m_SelectList, from: ElfMode.Leader));
}
