namespace com.game.module.Fame;

/// <summary>The badge of a rank of fame with its stars: the piece "fame-badge".</summary>
public static class FameBadge
{
    /// <summary>No rank shows nothing.</summary>
    public static void Show(Sprite badge, SysfameVo? rank)
    {
        var stars = badge.Object.Get<Grid>("grid")!;
        stars.Object.SetActive(rank != null);
        badge.SpriteName = rank == null ? "" : $"{rank.res_id}";
        if (rank == null) return;
        badge.MakePixelPerfect();
        foreach (var (index, star) in stars.Object.Children.Index()) star.SetActive(index < rank.star);
        stars.Transform.LocalPosition = new(0, rank.star_height, 0);
        stars.Reposition();
    }
}
