namespace com.game.module.Ranks;

/// <summary>One ranking as far as a window has fetched it: the first page, with the later ones appended.</summary>
public sealed class RankPages(int type, bool isNormal)
{
    public RankInfoMsg_20_1? Merged { get; private set; }

    /// <param name="told">Runs when the page has come, and also when it will not.</param>
    public void AskForNext(Lifetime whileOpen, Action told) => whileOpen.Ask<RankInfoMsg_20_1>(
        Module_20.write_20_1((ushort)(RankMode.Contests + type), (byte)((Merged?.page ?? 0) + 1), isNormal), page =>
        {
            Take(page);
            told();
        }, failed: told);

    /// <summary>A page that is not the next is dropped.</summary>
    public bool Take(RankInfoMsg_20_1 page)
    {
        if (Merged == null) Merged = page;
        else if (page.page != Merged.page + 1) return false;
        else
        {
            Merged.page = page.page;
            Merged.pageSum = page.pageSum;
            Merged.info.AddRange(page.info);
        }
        return true;
    }
}
