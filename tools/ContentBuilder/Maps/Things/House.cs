/*
 * Shapes a house, or a distant hut, out of boxes, beams and faces in the clay of a Spot. Build
 * sets the spot up and closes its ground, has the constructor read the colour words, then adds
 * walls, one of two roofs, the front and the chimney. The measures taken in the constructor tie
 * these steps together, as each works out its own positions from them. The house is centred on x
 * and z 0, with y upwards and the front at negative z, towards the viewer.
 */
using System.Numerics;
using Lanternvale.ContentBuilder.Maps.Painting;
using static Lanternvale.ContentBuilder.Maps.Things.Colors;

namespace Lanternvale.ContentBuilder.Maps.Things;

/// <summary>
/// A half-timbered house as large as its cells, its door towards the viewer. Deeper than wide, it shows its gable; else its eaves,
/// with a small gable over the door.
/// </summary>
internal sealed class House
{
    /// <summary>
    /// Heights from the ground: the stone foot ends at Base and the walls end at Eaves, where both
    /// roofs begin. Overhang is how far a main slope runs out past its wall.
    /// </summary>
    private const float Base = 0.34f, Eaves = 2.05f, Overhang = 0.34f, RoofThickness = 0.10f;

    private readonly Spot _spot;
    private readonly Clay _clay;
    private readonly float _wide, _deep;
    /// <summary>
    /// The look of the roof also gives the ridge and the shutters their colour, so a roof word
    /// changes all three.
    /// </summary>
    private readonly Look _roof, _walls;

    private House(Spot spot)
    {
        _spot = spot;
        _clay = spot.Clay;
        // Walls keep 0.15 clear of the cells on each side: 4 cells give a wall 3.7 wide. The foot
        // and the roof reach further out than that.
        _wide = spot.Cells.X - 0.3f;
        _deep = spot.Cells.Y - 0.3f;
        _roof = new(new(0.80f, 0.38f, 0.28f), Stuff.Shingles);
        _walls = Plaster;
        // Without words the loop doesn't run and the defaults stay. Roof and walls may come in
        // either order, and a repeated one replaces the earlier. The loop has no other way out, so
        // it counts on End not to return with words left over.
        for (var words = spot.Words; words?.More == true;)
        {
            if (words.Take("roof")) _roof = new(Of(words.Color("the colour of the roof")), Stuff.Shingles);
            else if (words.Take("walls")) _walls = new(Of(words.Color("the colour of the walls")), Stuff.Plaster);
            else words.End();
        }
    }

    public static void Build(Spot spot)
    {
        spot.Stand();
        spot.CloseBox(spot.Cells.X - 0.2f, spot.Cells.Y - 0.1f);
        var house = new House(spot);
        house.Walls();
        // The factor lets a square house show its gable: 4 by 4 cells compare 3.7 with 3.40. With
        // 5 by 4 cells it is 3.7 against 4.32, and the long roof is built.
        if (house._deep > house._wide * 0.92f) house.FrontGable();
        else house.LongRoof();
        house.Front();
        house.Chimney();
    }

    /// <summary>A house so far away that only its shape shows.</summary>
    public static void Hut(Spot spot)
    {
        var roof = spot.Words?.Take("roof") == true ? Of(spot.Words.Color("the colour of the roof")) : new(0.8f, 0.4f, 0.3f);
        spot.Close(0.5f);
        spot.Stand(spot.Roll(-12, 12));
        spot.Clay.Box(default, new(0.9f, 0.6f, 0.8f), Plaster);
        spot.Clay.Box(new(0, 0, -0.38f), new(0.24f, 0.4f, 0.1f), Timber);
        // The slopes run from 0.62 out at height 0.5 up to a ridge at 1.1. Above the wall's edge,
        // 0.45 out, they are still at about 0.66, clear of the box that ends at 0.6.
        foreach (var side in (float[])[-1, 1])
            spot.Clay.Face(new(roof), new Vector3(side * 0.62f, 0.5f, -0.52f), new(0, 1.1f, -0.52f), new(0, 1.1f, 0.52f), new(side * 0.62f, 0.5f, 0.52f));
        // Fills the front triangle between box and roof. The back gets none, as it faces away from
        // the viewer.
        spot.Clay.Face(Plaster, new Vector3(-0.45f, 0.6f, -0.4f), new(0, 1.05f, -0.4f), new(0.45f, 0.6f, -0.4f));
    }

    /// <summary>
    /// Timber goes on the front corners, along the top of both sides and along the front; the back
    /// wall stays bare.
    /// </summary>
    private void Walls()
    {
        _clay.Box(default, new(_wide + 0.12f, Base, _deep + 0.12f), Stone);
        _clay.Box(new(0, Base, 0), new(_wide, Eaves - Base, _deep), _walls, 0);
        var (x, z) = (_wide / 2, _deep / 2);
        foreach (var side in (float[])[-x, x])
        {
            _clay.Beam(new(side, Base, -z), new(side, Eaves, -z), 0.15f, Timber);
            _clay.Beam(new(side, Eaves - 0.06f, -z), new(side, Eaves - 0.06f, z), 0.13f, Timber);
        }
        _clay.Beam(new(-x, Base + 0.05f, -z), new(x, Base + 0.05f, -z), 0.12f, Timber);
        _clay.Beam(new(-x, Eaves - 0.06f, -z), new(x, Eaves - 0.06f, -z), 0.13f, Timber);
    }

    /// <summary>Both slopes fall to the sides; the triangle between them faces the viewer.</summary>
    private void FrontGable()
    {
        var x = _wide / 2;
        var z = _deep / 2;
        // The ridge runs from front to back, so its height follows the width: 3.7 wide puts it at
        // about 3.75.
        var ridge = Eaves + _wide * 0.46f;
        _clay.Face(_walls, new Vector3(-x, Eaves, -z), new(0, ridge, -z), new(x, Eaves, -z));
        _clay.Beam(new(0, Eaves, -z), new(0, ridge - 0.1f, -z), 0.12f, Timber);
        // The two braces start halfway out on the eaves and meet on the middle post, 55% of the
        // way up.
        _clay.Beam(new(-x * 0.5f, Eaves, -z), new(0, Eaves + (ridge - Eaves) * 0.55f, -z), 0.10f, Timber);
        _clay.Beam(new(x * 0.5f, Eaves, -z), new(0, Eaves + (ridge - Eaves) * 0.55f, -z), 0.10f, Timber);
        Slopes(new(0, 0, 0), x, z, ridge, alongDepth: true);
    }

    /// <summary>One slope faces the viewer, with a small gable on it.</summary>
    private void LongRoof()
    {
        var x = _wide / 2;
        var z = _deep / 2;
        // Here the ridge runs from side to side, so its height follows the depth instead, and both
        // end walls need a triangle.
        var ridge = Eaves + _deep * 0.52f;
        foreach (var side in (float[])[-x, x])
            _clay.Face(_walls, new Vector3(side, Eaves, -z), new(side, ridge, 0), new(side, Eaves, z));
        Slopes(default, x, z, ridge, alongDepth: false);

        // The small gable is a five-cornered panel 0.05 ahead of the wall. It begins a little
        // below the eaves so that no gap shows, and it stays in the middle even where Front moves
        // the door aside.
        var (half, top) = (0.62f, Eaves + 0.98f);
        var front = -z - 0.05f;
        _clay.Face(_walls, new Vector3(-half, Eaves - 0.1f, front), new(-half, Eaves + 0.36f, front),
            new(0, top, front), new(half, Eaves + 0.36f, front), new(half, Eaves - 0.1f, front));
        Window(new(0, Eaves + 0.12f, front), 0.40f, 0.40f, box: false);
        // These eaves are 0.36 above the main ones, level with the panel's shoulders. Slopes takes
        // the higher value as the sign of a small roof and shortens its overhang.
        Slopes(new(0, 0, -z * 0.42f), half, z * 0.62f, top, alongDepth: true, Eaves + 0.36f);
    }

    /// <summary>Two thick slopes that meet at the ridge, with boards at their edges.</summary>
    private void Slopes(Vector3 middle, float x, float z, float ridge, bool alongDepth, float eaves = Eaves)
    {
        // Half is the run from the ridge to the wall and must not be 0, as the fall is divided by
        // it. Length is half the ridge, with its overhang.
        var (half, length) = alongDepth ? (x, z + Overhang * 0.8f) : (z, x + Overhang * 0.8f);
        var fall = (ridge - eaves) / half;
        var (rim, low) = (half + Overhang * (eaves > Eaves ? 0.4f : 1), 0f);
        // Carries the same fall on past the wall, so the slope still meets the wall's top. For a
        // front gable 3.7 wide the fall is 0.92 and the rim 2.19, which puts the low edge near
        // 1.74, about 0.31 under the eaves.
        low = ridge - fall * rim;
        foreach (var side in (float[])[-1, 1])
        {
            Vector3 a = At(side * rim, low, -length), b = At(0, ridge, -length), c = At(0, ridge, length), d = At(side * rim, low, length);
            var thick = new Vector3(0, RoofThickness, 0);
            _clay.Face(_roof, a + thick, b + thick, c + thick, d + thick);
            // The shingles lie one thickness above the slope's underside. This strip closes the
            // low edge, and the boards below cover the two ends.
            _clay.Face(Timber, a, a + thick, d + thick, d);
            foreach (var (foot, top) in ((Vector3, Vector3)[])[(a, b), (d, c)])
                _clay.Beam(foot + thick * 0.4f, top + thick * 0.4f, 0.13f, Board);
        }
        _clay.Beam(At(0, ridge + RoofThickness, -length), At(0, ridge + RoofThickness, length), 0.15f, Tint(_roof, 0.82f) with { Stuff = Stuff.Plain });

        // Swaps the two level axes, so that one calculation serves ridges in both directions.
        Vector3 At(float across, float height, float along) => middle + (alongDepth ? new Vector3(across, height, along) : new(along, height, across));
    }

    private void Front()
    {
        var front = -_deep / 2;
        // Just a house with walls wider than 4 has room to move its door; a narrower one keeps it
        // in the middle.
        var door = _wide > 4 ? _spot.Pick(-0.9f, 0.9f, 0f) : 0;
        Door(new(door, 0, front));
        // Tries a window every 1.15 and leaves out those that would touch the door. A wall 3.7
        // wide tries -1.1 and 0.05; with the door at 0, the first remains.
        for (var x = -_wide / 2 + 0.75f; x <= _wide / 2 - 0.7f; x += 1.15f)
            if (MathF.Abs(x - door) > 0.85f) Window(new(x, 0.92f, front), 0.52f, 0.56f, box: true);
        // Light falls out on the path.
        _spot.Lamp(new(door, 0.9f, front - 0.7f), 2.6f, LampLight * 0.55f);
    }

    private void Door(Vector3 foot)
    {
        _clay.Box(foot + new Vector3(0, 0, -0.26f), new(1.05f, 0.10f, 0.52f), Stone);
        // Each layer has to stand ahead of the one behind: the foot of the house juts out 0.06
        // from the wall, the frame 0.09 and the door leaf 0.13.
        _clay.Box(foot + new Vector3(0, 0.08f, -0.02f), new(0.92f, 1.42f, 0.14f), Timber);
        _clay.Box(foot + new Vector3(0, 0.10f, -0.07f), new(0.70f, 1.28f, 0.12f),
            new(_spot.Pick(new Vector3(0.36f, 0.50f, 0.48f), new(0.62f, 0.30f, 0.26f), new(0.42f, 0.42f, 0.60f)), Stuff.Wood));
        _clay.Bead(foot + new Vector3(0.24f, 0.70f, -0.15f), 0.04f, Brass);
        // Flame, cap, lamp and glow are placed one by one around the same point beside the door,
        // so move them together.
        _clay.Box(foot + new Vector3(0.62f, 1.26f, -0.16f), new(0.13f, 0.18f, 0.13f), Flame, 0.02f);
        _clay.Box(foot + new Vector3(0.62f, 1.44f, -0.16f), new(0.19f, 0.05f, 0.19f), Iron, 0.02f);
        _spot.Lamp(foot + new Vector3(0.62f, 1.3f, -0.45f), 2.4f, LampLight * 0.9f);
        _spot.Effect("lamp_glow", foot + new Vector3(0.62f, 1.34f, -0.2f), 0.5f);
    }

    private void Window(Vector3 sill, float width, float height, bool box)
    {
        _clay.Box(sill + new Vector3(0, -0.05f, -0.02f), new(width + 0.14f, height + 0.12f, 0.10f), Timber, 0.01f);
        _clay.Box(sill + new Vector3(0, 0, -0.05f), new(width, height, 0.08f), Pane, 0);
        _clay.Beam(sill + new Vector3(0, 0, -0.10f), sill + new Vector3(0, height, -0.10f), 0.035f, Timber);
        _clay.Beam(sill + new Vector3(-width / 2, height * 0.55f, -0.10f), sill + new Vector3(width / 2, height * 0.55f, -0.10f), 0.035f, Timber);
        // The window in the small gable ends here, without shutters or flowers.
        if (!box) return;
        var shutter = Tint(_roof, 0.92f) with { Stuff = Stuff.Wood };
        foreach (var side in (float[])[-1, 1])
            _clay.Box(sill + new Vector3(side * (width / 2 + 0.16f), -0.02f, -0.05f), new(0.17f, height + 0.04f, 0.05f), shutter, 0.01f);
        _clay.Box(sill + new Vector3(0, -0.17f, -0.13f), new(width + 0.06f, 0.13f, 0.17f), Board, 0.01f);
        var blossom = _spot.Pick(new Vector3(0.95f, 0.46f, 0.48f), new(0.98f, 0.80f, 0.40f), new(0.95f, 0.92f, 0.96f));
        // Nine beads from edge to edge of the box: the even ones make five blossoms, the odd ones
        // four tufts of leaves.
        for (var i = 0; i < 9; i++)
        {
            var at = sill + new Vector3((i / 8f - 0.5f) * width, _spot.Roll(-0.03f, 0.05f), _spot.Roll(-0.22f, -0.12f));
            _clay.Bead(at, 0.055f, i % 2 == 0 ? new(blossom) : new(new(0.38f, 0.56f, 0.28f), Stuff.Leaves));
        }
    }

    private void Chimney()
    {
        var foot = new Vector3(_wide * 0.27f, Eaves, _deep * 0.12f);
        // Tops either ridge. Under a long roof the depth is the smaller side and gives the ridge's
        // own height plus 0.35; under a front gable 0.52 exceeds that roof's 0.46, so the chimney
        // clears it by at least as much.
        var top = Eaves + MathF.Min(_wide, _deep) * 0.52f + 0.35f;
        _clay.Box(foot, new(0.46f, top - Eaves, 0.46f), Stone);
        _clay.Box(foot with { Y = top }, new(0.56f, 0.11f, 0.56f), Tint(Stone, 0.86f));
        _spot.Effect("chimney_smoke", foot with { Y = top + 0.15f });
    }
}
