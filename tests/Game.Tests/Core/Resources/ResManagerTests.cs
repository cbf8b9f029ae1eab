/*
 * Loads content, scenes and sprites through stacked packages, reference collectors and atlases.
 * Shelf stands for a package whose content is its own name, so a loaded text tells which package
 * served it. The tests rely on packages being added before anything is loaded from them, and the
 * missing cases check whether a miss is silent, logged or an exception.
 */
using Kelvory.Engine.Content;
using Kelvory.Engine.Scene;
using Kelvory.Game.Core;
using Kelvory.Game.Core.Resources;

namespace Kelvory.Game.Tests.Core.Resources;

public class ResManagerTests : LoopTest
{
    [Fact]
    public void The_newest_package_that_holds_a_path_serves_it_and_the_built_content_the_rest()
    {
        ResManager.AddPackage(new Shelf("old", "a", "b"));
        // Both shelves hold "b" and the newer wins, while "a" falls through to the older one.
        ResManager.AddPackage(new Shelf("new", "b"));
        ResManager.AddPackage(new OfflinePackageResources("audio/", "sounds"));
        Assert.Equal("old", ResManager.Load<string>("a"));
        Assert.Equal("new", ResManager.Load<string>("b"));
        Assert.Equal(Assets.ReadText("audio/audio.tsv")!, ResManager.Load<string>("audio.tsv"));
        // None of the packages holds this path, so it is served by the built content.
        Assert.NotEmpty(ResManager.Load<byte[]>("tabledata")!);
        Assert.Null(ResManager.Load<SceneObject>("nowhere"));
    }

    [Fact]
    public void A_package_whose_files_are_missing_fails_and_is_not_added()
    {
        // The failure is carried by the returned task and not thrown by the call.
        Assert.True(ResManager.AddPackage(new OfflinePackageResources("nowhere/", "lost")).IsFaulted);
        Assert.False(ResManager.ContainsPackage("lost"));
    }

    [Fact]
    public void A_single_scene_takes_the_place_of_the_others_but_not_when_it_is_missing()
    {
        ResManager.AddPackage(new Shelf("scenes", "a", "b", "c"));
        ResManager.LoadSceneAsync("a", ResManager.SceneMode.Additive);
        ResManager.LoadSceneAsync("b", ResManager.SceneMode.Single);
        ResManager.LoadSceneAsync("c", ResManager.SceneMode.Additive);
        // Loading "b" has already pushed out "a", and "c" has joined it. This failed single load
        // must leave both standing, so the old scenes may go only once the new one is known to
        // exist.
        var missing = ResManager.LoadSceneAsync("d", ResManager.SceneMode.Single);
        Frames(1);
        Assert.Equal(["b", "c"], Stage.Roots.Select(root => root.Name));
        Assert.True(missing.IsFaulted);
        ExpectError("不可以使用Resource加载场景");
    }

    [Fact]
    public void A_collector_hands_out_objects_sprites_and_files_and_the_first_of_equal_keys()
    {
        var (owner, coin) = (new SceneObject("owner"), SpriteHelper.GetSprite("coin"));
        // Without a collector on the object the lookup throws, so this has to come before the
        // collector is added.
        Assert.Throws<InvalidOperationException>(() => SceneObjectHelper.Get(owner, "icon"));
        owner.Add<ReferenceCollector>().data =
        [
            new() { key = "icon", sprite = coin }, new() { key = "icon", target = owner },
            new() { key = "self", target = owner }, new() { key = "tables", asset = "tabledata" },
        ];

        Assert.Same(coin, SceneObjectHelper.GetObject<object>(owner, "icon"));
        // The search stops at the first entry for "icon", a sprite, and gives null for a scene
        // object although the second entry has one.
        Assert.Null(SceneObjectHelper.Get(owner, "icon"));
        Assert.Same(owner, SceneObjectHelper.Get(owner, "self"));
        // The entry holds just a path, and the file behind it is loaded on request.
        Assert.NotEmpty(SceneObjectHelper.GetObject<byte[]>(owner, "tables")!);
    }

    [Fact]
    public void Every_button_and_frame_has_its_sprite_and_only_an_unknown_name_is_an_error()
    {
        Assert.All([1, 2, 3, 4], kind => Assert.NotNull(SpriteHelper.GetBtnBG(kind)));
        Assert.All([2, 3, 4, 5], quality => Assert.NotNull(SpriteHelper.GetItemQualityBG(quality)));
        Assert.All([SpriteHelper.btn_green_2l, SpriteHelper.btn_yellow_2l], Assert.NotNull);
        // Quality 1 has no frame and quietly gives null, whereas the unknown sprite name is
        // logged.
        Assert.Null(SpriteHelper.GetItemQualityBG(1));
        Assert.Null(SpriteHelper.GetSprite("unicorn"));
        ExpectError("【合图异常】unicorn不存在");
    }

    [Fact]
    public void An_atlas_that_is_named_is_the_only_one_searched()
    {
        Assert.Same(SpriteHelper.btn_green, SpriteHelper.GetSprite("btn_single_line_green", "ui"));
        // The sprite exists in "ui", but naming another atlas rules that out. A missing sprite in
        // a known atlas is null, and an unknown atlas is logged as well.
        Assert.Null(SpriteHelper.GetSprite("btn_single_line_green", "world"));
        Assert.Null(SpriteHelper.GetSprite("btn_single_line_green", "nowhere"));
        ExpectError("【合图集丢失】:nowhere");
    }

    /// <summary>Returns its own name for each of its paths.</summary>
    private sealed class Shelf(string name, params string[] paths) : IResourcePackage
    {
        public string Name => name;

        public Task InitAsync() => Task.CompletedTask;

        public bool Contains(string path) => paths.Contains(path);

        /// <summary>
        /// A request for a type other than string gives null here, since the cast fails without an
        /// exception.
        /// </summary>
        public T? Load<T>(string path)
            where T : class => name as T;

        /// <summary>
        /// The root is named after the path, which lets the scene test read from the stage what is
        /// loaded.
        /// </summary>
        public SceneObject LoadScene(string path) => new(path);

        public void Unload(string path)
        {
        }
    }
}
