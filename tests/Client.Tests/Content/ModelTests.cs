/*
 * Checks the builder that turns text files into rigs, shapes, clips and whole models. Some tests
 * run over the real content of the project, so a change to a model file can break them: they look
 * at size, normals, required clips and bones, and whether running feet slide. The others feed
 * short texts to the readers and check that solids are closed, faults are named with their line,
 * and clips are mirrored and repeated rightly.
 */
using System.Numerics;
using Lanternvale.ContentBuilder;
using Lanternvale.ContentBuilder.Models;
using Lanternvale.ContentBuilder.Models.Clips;
using Lanternvale.ContentBuilder.Models.Shapes;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Content;

public class ModelTests
{
    private static readonly ModelLibrary Library = new(new Sources(Path.Combine(ContentBuilder.Content.Project, "content")));

    [Fact]
    public void Every_model_is_sound_and_light()
    {
        var library = Library;
        foreach (var name in library.ModelNames)
        {
            var model = library.Model(name);
            // A model without an address isn't held to the limits.
            if (model.Addresses.Count == 0) continue;
            // The skinned mesh hangs on the second child of what Build returns, so a change in the
            // order of children breaks this line.
            var mesh = new ModelBuilder(library).Build(model).Children[1].Get<SkinnedMesh>()!.Mesh!;
            Assert.True(mesh.Indices.Length / 3 <= 1200, $"{name} has {mesh.Indices.Length / 3} triangles");
            Assert.All(mesh.Vertices, vertex => Assert.Equal(1, vertex.Normal.Length(), 0.01f));
        }
    }

    [Theory]
    [InlineData("Model/Role/", "idel run idel_city run_city roll attack1 attack2 attack3 attack4 skill1 skill2 skill3 skill4 hit die sit ride_idel ride_run ride_idel1 ride_run1",
        "Bip001/Bip001 Pelvis/Bip001 Spine/Bip001 Spine1/wing_back",
        "Bip001/Bip001 Pelvis/Bip001 Spine/Bip001 Spine1/Bip001 Neck/Bip001 Head/mask_pos",
        "Bip001/Bip001 Pelvis/Bip001 Spine/Bip001 Spine1/Bip001 Neck/Bip001 R Clavicle/Bip001 R UpperArm/Bip001 R Forearm/Bip001 R Hand/weapon_hand")]
    [InlineData("Model/Monster/3", "idel run attack1 attack2 skill1 hit hitfly float die")]
    [InlineData("Model/Monster/4", "idel run", "saddle", "saddle1")]
    [InlineData("Model/wing/", "idel_01 run_01 idel_02 run_02 idel_03 run_03", "wing_effect")]
    [InlineData("Model/Npc/", "idel run")]
    public void Bodies_have_what_the_game_looks_for(string address, string clips, params string[] bones)
    {
        var library = Library;
        var models = library.ModelNames.Select(name => library.Model(name)).Where(model => model.Addresses.Exists(a => a.Bundle.StartsWith(address))).ToList();
        // Without this, a prefix that matches no model would pass, since the loop below would have
        // nothing to check.
        Assert.NotEmpty(models);
        foreach (var template in models.Select(new ModelBuilder(library).Build))
        {
            // The first argument is the larger set: a model may have more clips than those listed,
            // but none of the listed ones may be missing. Bones are looked up by their full path.
            Assert.Subset(template.Get<ClipAnimation>()!.Clips.Select(clip => clip.Name).ToHashSet(), clips.Split(' ').ToHashSet());
            Assert.All(bones, bone => Assert.NotNull(template.Find(bone)));
        }
    }

    /// <summary>
    /// The clip runs on the spot, so a foot on the ground has to move backwards as fast as the body
    /// would move forwards. Its speed along z plus the running speed should then be about 0.
    /// </summary>
    [Fact]
    public void Running_feet_stay_where_they_touch_the_ground()
    {
        const float speed = 3.888f;
        var library = Library;
        var template = new ModelBuilder(library).Build(library.Model("lanternguard"));
        var run = template.Get<ClipAnimation>()!.Clips.Single(clip => clip.Name == "run");
        var foot = template.GetAllBelow<SkinnedMesh>()[0].Bones.Single(bone => bone.Name == "Bip001 R Foot");

        // The part of the clip in which the right foot is expected on the ground, sampled in steps
        // of 0.04 of its length.
        for (var share = 0.02f; share < 0.2f; share += 0.04f)
        {
            var (from, to) = (PlaceAt(share), PlaceAt(share + 0.04f));
            var slid = (to.Z - from.Z) / (0.04f * run.Length) + speed;
            Assert.True(MathF.Abs(slid) < 0.5f, $"at {share:0.00} the foot slides by {slid:0.00} units a second");
            // The foot must also stay level, within 0.02 of its height at the first sample.
            Assert.Equal(PlaceAt(0.02f).Y, from.Y, 0.02f);
        }

        // Poses the whole template at this share of the clip and reads off where the foot ends up.
        // The next call overwrites the pose, but a place already returned is a value and stays as
        // it was.
        Vector3 PlaceAt(float share)
        {
            foreach (var track in run.Tracks)
            {
                // The first key after the wanted time. If there is none, FindIndex gives -1 and
                // the clamp makes it 0; next and last are then equal, and part is 0 instead of a
                // division by zero.
                var next = Math.Clamp(Array.FindIndex(track.Times, time => time > share * run.Length), 0, track.Times.Length - 1);
                var last = Math.Max(0, next - 1);
                var part = next == last ? 0 : (share * run.Length - track.Times[last]) / (track.Times[next] - track.Times[last]);
                var bone = template.Find(track.Path)!.Transform;
                bone.LocalRotation = Quaternion.Lerp(track.Turns[last], track.Turns[next], part);
                bone.LocalPosition = Vector3.Lerp(track.Places[last], track.Places[next], part);
            }
            return foot.Transform.Position;
        }
    }

    [Theory]
    [InlineData("ball b on root size 1 2 1")]
    [InlineData("box b on root turn 10 20 30")]
    [InlineData("tube b on root path 0 0 0 0 1 0 1 1 0 width .4 .2")]
    [InlineData("lathe b on root profile .5 0 .2 1 0 1.4")]
    [InlineData("slab b on root outline 0 0 1 0 1 1 .5 .3 0 1")]
    [InlineData("slab b on root outline 0 0 0 1 1 1 1 0 bevel .4")]
    public void Solids_are_closed_and_look_outwards(string text)
    {
        var rig = RigFile.Read(Line.Read("bone root root", "rig"));
        var line = Line.Read(text, "part")[0];
        var solid = ShapeMaker.Make(PartReader.Read(line.Word("shape"), line, rig), null, rig.RestPlaces());

        var edges = new HashSet<(int, int)>();
        // Edges are stored with their direction, so Add fails if two faces run along the same edge
        // the same way, which would mean that one of them is turned over.
        foreach (var face in solid.Faces)
            for (var i = 0; i < face.Length; i++) Assert.True(edges.Add((face[i], face[(i + 1) % face.Length])));
        // Each edge needs a neighbour running the other way; an edge without one borders a hole.
        Assert.All(edges, edge => Assert.Contains((edge.Item2, edge.Item1), edges));
        // The checks above would also pass for a solid turned inside out, but its volume would be
        // negative. The last two outlines run in opposite directions, and both must end up facing
        // outwards.
        Assert.True(Volume(solid) > 0.01f);
    }

    [Theory]
    [InlineData("rig nowhere", "x.model(1): there is no nowhere.rig below content/models")]
    [InlineData("rig prop\n\nball a on hat", "x.model(3): the rig has no bone 'hat'; it has root")]
    [InlineData("rig prop\nball a on root color red", "x.model(2): 'a' has the colour 'red', which is not set; set are ")]
    [InlineData("rig prop\ncolor red ff00", "x.model(2): the colour should be a colour like f2c9a0, not 'ff00'")]
    [InlineData("rig prop\nball a on root size big", "x.model(2): size should be a number, not 'big'")]
    [InlineData("rig prop\nchange hat size 2", "x.model(2): there is no part 'hat'; there are ")]
    [InlineData("color red ff0000\nball a color red", "x.model(2): the rig comes before the first part")]
    [InlineData("rig prop\ncolor red ff0000", "x.model(1): 'x' has no parts")]
    [InlineData("rig prop\nscale 0", "x.model(2): the scale should be above 0")]
    [InlineData("rig prop\nsphere a", "x.model(2): a line of a model does not begin with 'sphere'")]
    public void Faults_are_named_with_their_line(string text, string message)
    {
        var library = Library;
        // Reading and building are both inside the call, since a fault may come to light in
        // either. The rows that begin with "rig prop" rely on that rig in the real content, with
        // root as its only bone.
        var error = Assert.Throws<ContentException>(() => new ModelBuilder(library).Build(new ModelReader(library).Read("x", Line.Read(text, "x.model"))));
        Assert.Equal(message, error.Message);
    }

    [Fact]
    public void A_clip_passes_its_keys_and_returns()
    {
        // Only the right arm is written down; the rig adds arm.l as its mirror image, which is
        // looked up below.
        var rig = RigFile.Read(Line.Read("bone root root\n bone arm.r \"R Arm\" at 1 0 0", "rig"));
        var file = new ClipFile(rig);
        // Keys stand at percentages of the clip. At 50, "mirror 0" gives the left arm the right
        // arm's turn from key 0 with z reversed, 20 to -20, and the pose "up" puts the right arm
        // at -90.
        file.Read(Line.Read("pose up arm.r -90\nclip wave 1 loop\n 0 arm.r 0 0 20\n 50 mirror 0 up\nclip fall 1 hold\n 100 root 90", "clips"));
        var clips = file.Finish();

        Assert.Equal(new(-90, 0, 0), clips["wave"].At(rig.Find("arm.r"), Channel.Turn, 0.5f));
        Assert.Equal(new(0, 0, -20), clips["wave"].At(rig.Find("arm.l"), Channel.Turn, 0.5f));
        // A looping clip ends where it began, so the right arm is back at the 20 of key 0, though
        // no key is written at 100.
        Assert.Equal(new(0, 0, 20), clips["wave"].At(rig.Find("arm.r"), Channel.Turn, 1));
        Assert.Equal(new(90, 0, 0), clips["fall"].At(0, Channel.Turn, 1));
    }

    /// <summary>
    /// Cuts each face into triangles around its first corner, two for a face of four, and adds up
    /// the signed volumes of the tetrahedra they form with the origin. For a closed solid the sum
    /// doesn't depend on where the origin lies, and it is positive when the faces look outwards.
    /// </summary>
    private static float Volume(Solid solid) => solid.Faces.Sum(face => Enumerable.Range(2, face.Length - 2).Sum(i =>
        Vector3.Dot(solid.Corners[face[0]].At, Vector3.Cross(solid.Corners[face[i - 1]].At, solid.Corners[face[i]].At)))) / 6;
}
