namespace com.world.bases;

// The statues of the main city. They are told of before the city stands, and put up when it does.
public sealed partial class MapMode
{
    public PMonument? pMonument { get; set; }
    public PMonument? pMonumentSugar { get; set; }
    public PMonument? pMounmentSalt { get; set; }

    public void CreateMonument() => pMonument = PutUp(pMonument, 55.55f, 79.2f, MonumentDisplay.Champion);

    public void CreateMonumentSalt() => pMounmentSalt = PutUp(pMounmentSalt, 58.52f, 80.19f, MonumentDisplay.Salt);

    public void CreateMonumentSugar() => pMonumentSugar = PutUp(pMonumentSugar, 52.23f, 80.82f, MonumentDisplay.Sugar);

    private void PutUpMonuments()
    {
        CreateMonument();
        CreateMonumentSalt();
        CreateMonumentSugar();
    }

    /// <summary>At the usual place, unless the city has one for it. Answers what still waits to be put up.</summary>
    private static PMonument? PutUp(PMonument? monument, float x, float y, uint title)
    {
        if (monument == null || IsChangingScene) return monument;
        if (MapParser.Instance.mapDataVo?.Marked((int)title) is { } place)
        {
            x = place.x;
            y = place.z;
        }
        DisplayCreater.CreateMonumentDisplay(monument, x, y, title);
        return null;
    }
}
