namespace com.game.module.Ranks;

/// <summary>One ranking as far as a window has fetched it: the first page, with the later ones appended.</summary>
public sealed class RankPages(int type, bool isNormal)
{
    public RankInfoMsg_20_1? Merged { get; private set; }

    public void AskForNext() => RankControl.Instance.SendRequestForRankInfo((ushort)(RankMode.Contests + type), (byte)((Merged?.page ?? 0) + 1), isNormal);

    /// <summary>A page that is not the next is dropped.</summary>
    public bool Take(RankInfoMsg_20_1 page)
    {
        if (Merged == null) Merged = page;
        else if (page.page != Merged.page + 1) return false;
        else
        {
            (Merged.page, Merged.pageSum) = (page.page, page.pageSum);
            Merged.info.AddRange(page.info);
        }
        return true;
    }
}
