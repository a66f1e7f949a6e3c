namespace com.game.module.Melee;

/// <summary>A line of the melee's ranking; the first three have colours of their own.</summary>
public sealed class PVPLuanDouRankItem : ListRow
{
    public void SetInfo(PPvpLdRank rankVO)
    {
        Write("lab_rank", rankVO.pos == 0 ? Word("PVPLuanDouRankItem_100") : $"{rankVO.pos}");
        Write("lab_name", Verbatim(rankVO.name));
        Write("lab_count", $"{rankVO.score}");
        Write("lab_kill", $"{rankVO.kill}");

        void Write(string label, string text) => Text(label, ColorUtils.BuildRankColorContent(text, rankVO.pos));
    }
}
