using System.Net;
using Lanternvale.Engine;
using Lanternvale.PracticeServer.Http;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The announcements, and the web service for their pictures.</summary>
public static class NewsRules
{
    private const string Root = "/news/";

    private static readonly (string Title, string Text, string[] Pictures)[] News =
    [
        ("The Night of a Thousand Lanterns", "Bring a lantern. Nine hundred and ninety-nine are still missing.", ["lanterns", "market"]),
        ("Market Night is back", "The same town, with better stalls.", ["market"]),
    ];

    public static object On(Hero hero, Request_10_54 _) => new ChatNoticeInfoMsg_10_54
    {
        list = [.. News.Select((news, index) => new PMailNotice
        {
            id = (uint)index + 1, title = news.Title,
            link = hero.World.Web is { } web ? string.Join("||", news.Pictures.Select(name => web + Root + name)) : "",
        })],
    };

    public static object On(Hero hero, Request_10_55 request) =>
        new ChatGetNoticeContentMsg_10_55 { id = request.id, content = News.ElementAtOrDefault((int)request.id - 1).Text ?? "" };

    [Serves(Root)]
    public static Reply Picture(WebServer _, HttpListenerRequest request) =>
        request.Url!.Segments[^1] is var name && News.Any(news => news.Pictures.Contains(name)) && GameContent.Asset($"News/{name}") is Texture picture
            ? new(PictureFile.EncodePng(picture)) : Reply.Nothing;
}
