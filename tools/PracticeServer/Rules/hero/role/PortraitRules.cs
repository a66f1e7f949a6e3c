using Lanternvale.PracticeServer.Http;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Players' own pictures. They lie in the picture store; a hero keeps the tag of its own, and every one passes its review.</summary>
public static class PortraitRules
{
    private const uint StoreId = 404, StoreSecret = 405, StoreBucket = 408, StoreAddress = 409;

    public sealed class Photo
    {
        public string Tag = "";
    }

    public static void On(World world, LoginConfigMsg_1_30 settings)
    {
        if (world.Pictures is not { } store) return;
        foreach (var (key, text) in new[] { (StoreId, PictureStore.User), (StoreSecret, store.Secret),
            (StoreBucket, PictureStore.Bucket), (StoreAddress, store.Address) })
            settings.item.Add(new() { key = key, val = text });
    }

    public static object On(Hero hero, Request_11_4 request)
    {
        Need(request.icon == "" || request.icon == hero.World.Pictures?.TagOf($"{hero.Id}.png"), No.SuchThing);
        hero.Record<Photo>().Tag = request.icon;
        Postings.Renew(hero);
        return new SettingCustomIconMsg_11_4 { customIcon = request.icon };
    }

    public static void On(Hero hero, PRoleAttr sheet) =>
        sheet.customIcon = hero.IsInvented ? hero.World.Pictures?.TagOf($"{hero.Id}.png") ?? "" : hero.Record<Photo>().Tag;
}
