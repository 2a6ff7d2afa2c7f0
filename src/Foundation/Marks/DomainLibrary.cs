/*
 * Looks up a domain by its id through a cache over the table "Domain".
 */
using ServerModels;

namespace ServerShared;

public static class DomainLibrary
{
    static readonly ModelCache<DomainModel> domainList = new("Domain", row => new DomainModel(row));

    public static void Init() { }

    public static DomainModel? GetDomain(int id) => domainList.Get(id);
}
