/*
 * Fills the detail panel for the piece in pgoods, on a refresh and when another cell is picked;
 * without a piece or its equipment row the panel keeps what it showed.
 */
namespace com.game.module.Tips;

// The chosen piece.
public sealed partial class ChoiceequipView
{
    [Child] private SceneObject detail;
    [Child("detail/icon")] private ItemContainer icon;
    [Child("detail/name")] private Label name;
    [Child("detail/need")] private Label need;
    [Child("detail/stars/{0}", 5)] private Sprite[] stars;
    [Child("detail/table")] private Table table;
    [Child("detail/table/base")] private Label baseAttr;
    [Child("detail/table/bonus")] private Grid bonuses;
    [Child("detail/table/bonus/{0}", 5)] private Label[] addattrs;
    [Child("detail/table/desc")] private Label desc;

    public void ShowEquip()
    {
        if (pgoods is not { } piece || Row(piece) is not { } row) return;
        action.Text = Word(IsWorn(piece) ? "ChoiceequipView_200" : "ChoiceequipView_100");
        stars.Light(piece.star);
        name.Text = row.name.InQuality(row.color);
        need.Text = TrackPiece.Requirement(row);
        desc.Text = row.desc;
        icon.ShowKind(piece.goodsId);

        (baseAttr.Text, var ofStar) = TrackPiece.Lines(piece, row);
        // The labels all get the same per-star text, and the star count decides how many show:
        // with 3 stars, the first three.
        foreach (var (i, bonus) in addattrs.Index())
        {
            bonus.Text = ofStar;
            bonus.Object.SetActive(i < piece.star);
        }
        // The grid lies inside the table, so it is arranged first.
        bonuses.Reposition();
        table.Reposition();
    }
}
