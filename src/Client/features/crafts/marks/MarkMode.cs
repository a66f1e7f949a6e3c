using com.game.module.test;

namespace com.game.module.Marks;

/// <summary>Marks that have been summoned and not yet set, at most one for a piece, and what the next summoning costs.</summary>
public sealed class MarkMode : BaseMode<MarkMode>
{
    public const int UPDATE_CODE_READ = 1, UPDATE_CODE_13 = 13, UPDATE_CODE_18 = 18;

    /// <summary>Mark soul.</summary>
    public uint wakan { get; set; }

    public List<PEquipMark> unEmbedMarks { get; private set; } = [];
    public ushort remainTime { get; private set; }

    /// <summary>0 is free, which nothing is until the server has said so.</summary>
    public ushort price { get; private set; } = 1;

    public bool isMarkFree => price == 0 && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUIDE_MARK, false);
    public override bool ShowTips => isMarkFree;

    public PEquipMark? getUnEmbedMarksById(uint equipId) => unEmbedMarks.Find(mark => mark.equipId == equipId);

    public void removeUnEmbedMarks(uint equipId)
    {
        if (getUnEmbedMarksById(equipId) is { } mark) unEmbedMarks.Remove(mark);
    }

    /// <summary>The player's level at which a hole opens.</summary>
    public int getMarkOpenLv(uint holeIndex) => OpenLevelLimitManager.GetOpenLevel(UIGuideConst.UI_GUIDE_MARK + (byte)holeIndex);

    public void updateMarksInfo(List<PEquipMark> marks, ushort remainTime, ushort price)
    {
        unEmbedMarks = marks;
        this.remainTime = remainTime;
        this.price = price;
        DataUpdate(UPDATE_CODE_13);
        DataUpdate(UPDATE_CODE_READ);
    }

    /// <summary>The new mark takes the place of the one that waited for this piece.</summary>
    public void summomMarkSucced(uint id, ushort markId, ushort remainTime, ushort price)
    {
        removeUnEmbedMarks(id);
        if (markId != 0) unEmbedMarks.Add(new() { equipId = id, markId = markId });
        updateMarksInfo(unEmbedMarks, remainTime, price);
    }

    public void recycleMarkSucced(uint id) => embedSucced(id);

    public void embedSucced(uint id)
    {
        removeUnEmbedMarks(id);
        DataUpdate(UPDATE_CODE_13);
    }

    public void markUpSucced() => DataUpdate(UPDATE_CODE_13);

    public void setWakanValue(uint soul)
    {
        wakan = soul;
        DataUpdate(UPDATE_CODE_18);
    }
}

/// <summary>All of it is in the script marks.lua.</summary>
[Guide(UIGuideConst.UI_GUIDE_MARK)]
public sealed class MarkView : ScriptPanel<MarkView>
{
    public MarkView() => AskScriptsFor(nameof(MarkView));
}
