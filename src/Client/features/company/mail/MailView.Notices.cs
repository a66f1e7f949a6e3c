using System.Collections;

namespace com.game.module.Mail;

// An announcement is a title and a column of pictures from the web.
public sealed partial class MailView
{
    private const int MostPictures = 5, PictureWidth = 380, Tries = 3, SecondsAllowed = 15;

    [Child] private SceneObject gongGao;
    [Child("gongGao/content")] private ScrollView gongGaoScroll;
    [Child("gongGao/content/Texture{0}", MostPictures)] private Picture[] gongaoTextures;
    [Child("gongGao/bg/biaoti/title")] private Label gongGaoTitle;

    private readonly Lifetime whileNoticeShown = new();

    private void ShowNotices()
    {
        Turn(MailType.gongGao);
        Letter.CloseView();
        DrawNotices(chosen: null);
        rows.ScrollToStartIfNew();
        if (Mode is { IsOpenFirstGongGao: true, listNotices: [var first, ..] }) showGongGaoImgs(first);
    }

    private void DrawNotices(MailNotice? chosen) => rows.Show(Mode.listNotices, (MailItem row, MailNotice notice) =>
    {
        row.SetGongGaoItemInfo(notice);
        row.SetItemSelect(notice == chosen);
        row.OnClick(() => showGongGaoImgs(notice));
    });

    private void showGongGaoImgs(MailNotice notice)
    {
        gongGao.SetActive(true);
        mailID = notice.id;
        gongGaoTitle.Text = notice.title;
        Mode.NoteRead(notice);
        DrawNotices(notice);
        StopPictures();
        foreach (var widget in gongaoTextures) widget.Object.SetActive(false);
        var addresses = notice.link.Split("||", StringSplitOptions.RemoveEmptyEntries).Where(static address => WebAddress.IsWeb(address, out _));
        whileNoticeShown.Run(DownServerImg(notice.id, [.. addresses.Take(MostPictures)]));
    }

    private void StopPictures() => whileNoticeShown.End();

    /// <summary>A picture that will not come ends the column.</summary>
    private IEnumerator DownServerImg(uint id, string[] urls)
    {
        if (!Mode.dictNoticeTextures.TryGetValue(id, out var pictures)) Mode.dictNoticeTextures[id] = pictures = [];
        foreach (var (index, address) in urls.Index())
        {
            for (var tries = 0; index >= pictures.Count; tries++)
            {
                if (tries == Tries) yield break;
                var call = HttpCall.Get(address, SecondsAllowed);
                whileNoticeShown.AtEnd(this, call.Abort);
                yield return call;
                if (call.Picture is { } picture) pictures.Add(picture);
            }
            SetImage(index, pictures[index]);
            gongGaoScroll.ResetPosition();
        }
    }

    /// <summary>Pictures overlap by one unit, so that no seam shows.</summary>
    private void SetImage(int index, Texture picture)
    {
        var widget = gongaoTextures[index];
        widget.Object.SetActive(true);
        widget.Texture = picture;
        widget.Width = PictureWidth;
        widget.Height = (int)((float)picture.Height * PictureWidth / picture.Width);
        var top = gongaoTextures[0].Transform.LocalPosition;
        widget.Transform.LocalPosition = top with { Y = top.Y - gongaoTextures.Take(index).Sum(static above => above.Height - 1) };
    }
}
