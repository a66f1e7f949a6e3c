namespace com.game.module.Trump;

// A formation as rows of heads, "1/head1" and so on. A script brings the heads and the record; the page keeps the two in step.
public sealed partial class TrumpListView
{
    public LingBaoGroupVO? curGroupVO;

    /// <summary>Seconds from one delayed save to the next.</summary>
    public int saveLingBaoTime = 10;

    public bool IsGroupDataChange { get; set; }

    /// <summary>The rows take over what their heads show.</summary>
    public void setGroupdata()
    {
        IsGroupDataChange = true;
        foreach (var (row, head) in Heads()) row.lingbaoID = head.trumpVo?.trumpId ?? 0;
    }

    /// <summary>The head of the first row that is open and has no treasure.</summary>
    public TrumpContainer? getCurentNoCZdata()
    {
        IsGroupDataChange = true;
        return Heads().FirstOrDefault(static one => one.Row is { config.isOpen: true, lingbaoID: 0 }).Head;
    }

    /// <summary>Takes a head's treasure out of the formation.</summary>
    public void onGroupHeadClick(SceneObject slot)
    {
        if (slot.Get<TrumpContainer>() is not { trumpVo: { } trump } head) return;
        setPetItemChuZhanUI(trump.trumpId, false);
        head.setTrumpVO(trumpVo: null, showOther: false);
        setGroupdata();
    }

    /// <summary>The beat for saving a formation. It saves nothing itself, for the protocol has no request.</summary>
    public void DelaySaveLingBaoGroup() => WhileOpen.After(saveLingBaoTime, DelaySaveLingBaoGroup);

    public void removeDelaySaveLingbaoGroup() => WhileOpen.Stop(DelaySaveLingBaoGroup);

    private IEnumerable<(LingBaoGroupItemVO Row, TrumpContainer Head)> Heads()
    {
        foreach (var (group, rows) in (curGroupVO?.group ?? []).Index())
        foreach (var (i, row) in rows.Index())
            if (left2Panel.Find($"{group + 1}/head{i + 1}") is { } slot)
                yield return (row, slot.GetOrAdd<TrumpContainer>().initContainer(TrumpContainer.UsualHold));
    }
}
